// What lies on a game tile: its jackpot, and the state of a game that rests.
#pragma once

#include "media/paint/Figure.h"
#include "media/paint/Words.h"

namespace art {

void jackpotPlate(cairo_t* c, Size size);
void comingSoonRibbon(cairo_t* c, const Words&, Size size);
void maintenancePlate(cairo_t* c, const Words&, Size size);

}  // namespace art
