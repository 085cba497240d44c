// All sounds are synthesised: nothing is recorded. They are kept by pack and name.
#pragma once

#include <string>
#include <vector>

// A pack is "default", "lobby", or the id of a game or bonus pop-up.
std::vector<std::string> soundsOf(const std::string& pack);

// The pack whose sound of that name a game gets: the game's own, or else one that belongs to no game. A game that has
// no sounds at all yet borrows those of its family. Empty when no pack has it.
std::string packOfSound(const std::string& game, const std::string& name);

// Writes an OGG Vorbis file, the same bytes each time; false for an unknown name or a file that can't be written.
// May be called from several threads.
bool renderSound(const std::string& pack, const std::string& name, const std::string& path);
