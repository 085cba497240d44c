// What a pack holds: the names that the client asks for, and who makes each sound.
#pragma once

#include "media/sound/kit/Clip.h"

#include <functional>
#include <map>
#include <string>
#include <utility>
#include <vector>

namespace sound {

using Sheet = std::vector<std::pair<std::string, std::function<Clip()>>>;  // the first of two with one name counts

// All packs by the id of the game, or by name. Each file in games/ has a function `void add(Packs&)`, in a namespace of
// the file's name.
using Packs = std::map<std::string, Sheet, std::less<>>;

Sheet defaultMedia();
Sheet lobby();
Sheet withClock(Sheet);  // adds the countdown and the closing of bets at a shared table

}  // namespace sound
