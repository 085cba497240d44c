// The parts of the pictures for the ravens' race. Racers count from 1; racer 0 is a guest, a racer without a number.
#pragma once

#include "media/boards/races/RaceArt.h"

namespace art::race_altravenn {

constexpr Colour lanternLight = 0xffb03a;

void raven(Figure&, int racer, Gait, double phase);  // on 190 x 140 units; on 260 x 220 for `Gait::winged`
void whirlwind(cairo_t*);

void ground(Layer&);   // 1664 wide; repeats sideways
void paddock(Layer&);  // the town, seen behind the boxes while players bet
void lanternTower(Figure&);
void lanternCurtain(cairo_t*, const Wanted&);
void perch(Figure&, double open);
void slipstream(Layer&, double phase);

}  // namespace art::race_altravenn
