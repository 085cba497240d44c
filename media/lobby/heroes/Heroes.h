// The heroes of the tables' tiles. Each stands on a field of 180 x 130 and is told by its outline alone.
#pragma once

#include "media/paint/Figure.h"

namespace art {

void salonWheel(Figure& p);    // roulette_36
void sailWheel(Figure& p);     // roulette_36a
void roseWheel(Figure& p);     // roulette_36b
void sunMoonWheel(Figure& p);  // roulette_24
void clockWheel(Figure& p);    // roulette_12

}  // namespace art
