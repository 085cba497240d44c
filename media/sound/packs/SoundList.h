// The contents of a pack: the names of its sounds, and the functions that make them.
#pragma once

#include "media/sound/kit/Clip.h"

#include <functional>
#include <map>
#include <string>
#include <utility>
#include <vector>

namespace sound {

// If two sounds have the same name, the first counts.
using SoundList = std::vector<std::pair<std::string, std::function<Clip()>>>;

// All packs by the id of their game, or by name. Each file in games/ has a function `void add(Packs&)`, in a namespace
// with the file's name.
using Packs = std::map<std::string, SoundList, std::less<>>;

SoundList defaultSounds();
SoundList lobby();
SoundList withCountdown(SoundList);  // adds the countdown and the closing of bets at a shared table

}  // namespace sound
