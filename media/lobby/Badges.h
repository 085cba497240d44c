// Pictures that lie on a game's tile: a plate for its jackpot, and signs for games that are coming soon or are being
// maintained.
#pragma once

#include "media/paint/Figure.h"
#include "media/paint/Words.h"

namespace art {

void jackpotPlate(cairo_t* c, Size size);
void comingSoonRibbon(cairo_t* c, const Words&, Size size);
void maintenancePlate(cairo_t* c, const Words&, Size size);

}  // namespace art
