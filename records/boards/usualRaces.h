// Functions for the records of races. They return what these games have in common, and each record changes it.
#pragma once

#include "records/boards/BoardSpec.h"

namespace boards {

// `step` is the distance from one box to the next: x within a row, y between rows.
BoardSpec raceGame(Name id, RaceSpec, const Box& first, Spot step, int columns);

// For races on a track. Its panel of bets is as large as the screen, and slides away for the race.
BoardSpec trackGame(RaceSpec, const Box& first, Spot step, int columns);

}  // namespace boards
