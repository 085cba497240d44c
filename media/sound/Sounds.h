// All sounds are synthesised: nothing is recorded. They are kept by pack and name.
#pragma once

#include <string>
#include <vector>

// A pack is "default", "lobby", or the id of a game or bonus pop-up.
std::vector<std::string> soundsOf(const std::string& pack);

// The pack from which a game gets the sound of that name: the game's own pack, or else one that belongs to no game. A
// game without any sounds borrows those of its family. Empty if no pack has the sound.
std::string packOfSound(const std::string& game, const std::string& name);

// Writes a sound as an OGG Vorbis file, with the same bytes each time. Returns false if the name is unknown or the file
// can't be written. Several threads may call this at once.
bool renderSound(const std::string& pack, const std::string& name, const std::string& path);
