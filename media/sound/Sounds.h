// Functions that list the sounds of a pack, and write a sound to a file. All sounds are synthesised, none is recorded.
#pragma once

#include <string>
#include <vector>

// A pack is "default", "lobby", or the id of a game or bonus pop-up.
std::vector<std::string> soundsOf(const std::string& pack);

// The pack from which a game gets the sound of that name: the game's own pack, or else one that belongs to no game. A
// game without any sounds first tries those of other games of its kind. Empty if no pack has the sound.
std::string packOfSound(const std::string& game, const std::string& name);

// Writes a sound as an OGG Vorbis file, with the same bytes each time. Returns false if the name is unknown or the file
// can't be written. Several threads may call this at once.
bool renderSound(const std::string& pack, const std::string& name, const std::string& path);
