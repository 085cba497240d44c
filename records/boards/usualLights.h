// What most running lights have alike; a game's record starts from these.
#pragma once

#include "records/boards/BoardSpec.h"

namespace boards {

// The usual requests, bar and boxes around a show. `sideNames` are the board's own for banker, player and tie.
BoardSpec lightGame(Name id, LightSpec, std::vector<Name> sideNames = {"B", "P", "T"});

// Clockwise from the top, at even distances.
std::vector<LampPlace> ovalOf(int lamps, Spot middle, Extent radii);

BarSpec themedBar();
MeterSpec meterAt(Name seed, Spot corner);

}  // namespace boards
