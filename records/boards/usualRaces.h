// What races have in common. The record of each game starts from these functions.
#pragma once

#include "records/boards/BoardSpec.h"

namespace boards {

// `step` is the distance from one box to the next: x within a row, y between rows.
BoardSpec raceGame(Name id, RaceSpec, const Box& first, Spot step, int columns);

// For races on a track, where the bets have a screen of their own. The screen slides away for the race.
BoardSpec trackGame(RaceSpec, const Box& first, Spot step, int columns);

}  // namespace boards
