// What lies on a game tile: meter, players, seals and the state of a resting game.
#pragma once

#include "media/paint/Studio.h"

namespace lobby {

using namespace art;

Layer jackpotPlate(Size size = {140, 32});
Layer playersPill(Size size = {74, 28});     // its middle can be stretched
Layer newSeal(Size size = {56, 56});
Layer hotSeal(Size size = {56, 56});
Layer comingSoonRibbon(const std::string& words, Size size = {176, 56});
Layer maintenancePlate(const std::string& words, Size size = {176, 56});

}  // namespace lobby
