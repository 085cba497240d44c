// What a pack holds: the names that the client asks for, and who makes each sound.
#pragma once

#include "media/sound/kit/Clip.h"

#include <functional>
#include <map>
#include <string>
#include <utility>
#include <vector>

namespace sound {

using Sheet = std::vector<std::pair<std::string, std::function<Clip()>>>;  // of two with one name the first counts

// By the id of the game or pack. Each file in games/ has a `void add(Packs&)`, in a namespace of the file's name.
using Packs = std::map<std::string, Sheet, std::less<>>;

Sheet defaultMedia();
Sheet lobby();
Sheet withClock(Sheet);  // and what counts down and closes the bets at a shared table

}  // namespace sound
