// The parts of the pictures for the horse race. Racers count from 1; racer 0 is a guest, a racer without a number.
#pragma once

#include "media/boards/races/RaceArt.h"

namespace art::race_horse {

// A horse with its jockey, on 190 x 140 units; on 260 x 220 for `Gait::winged`.
void racehorse(Figure&, int racer, Gait, double phase);
constexpr Point heads{145, 35};  // the middle between the jockey's head and the horse's

void course(Layer&);   // 1664 wide; repeats sideways
void paddock(Layer&);  // the course, seen behind the boxes while players bet
void rail(Figure&);
void finishArch(Figure&);
void startingGate(Figure&, double open);
void flyingTurf(Layer&, double phase);   // dust and turf behind the hooves
void longShadow(cairo_t*, double phase);

}  // namespace art::race_horse
