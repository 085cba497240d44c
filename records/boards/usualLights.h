// Functions for the records of running lights. They return what most of these games have in common, and each record
// changes it.
#pragma once

#include "records/boards/BoardSpec.h"

namespace boards {

// A record with the usual requests, bar and boxes. `sideNames` are the names of the boxes for banker, player and tie.
BoardSpec lightGame(Name id, LightSpec, std::vector<Name> sideNames = {"B", "P", "T"});

// Places on an oval, at even distances, clockwise from the top.
std::vector<LampPlace> ovalOf(int lamps, Spot middle, Extent radii);

BarSpec themedBar();
MeterSpec meterAt(Name jackpotField, Spot corner);

}  // namespace boards
