// What races have alike; a game's record starts from these.
#pragma once

#include "records/boards/BoardSpec.h"

namespace boards {

// `first` is the first box, `step` the way to the next in a row and to the next row.
BoardSpec raceGame(Name id, RaceSpec, const Box& first, Spot step, int columns);

// Betting has a screen of its own, which the race pushes aside.
BoardSpec trackGame(RaceSpec, const Box& first, Spot step, int columns);

}  // namespace boards
