// All sounds are synthesised: nothing is recorded. A name always means the same sound, whichever pack holds it.
#pragma once

#include <string>
#include <vector>

std::vector<std::string> soundNames();  // of all packs, each once

// A pack is "default", "lobby", or the id of a game or bonus pop-up.
std::vector<std::string> soundsOf(const std::string& pack);

// Writes an OGG Vorbis file, the same bytes each time; false for an unknown name or a file that can't be written.
// May be called from several threads.
bool renderSound(const std::string& name, const std::string& path);
