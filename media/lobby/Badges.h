// What lies on a game tile: meter, players, seals and the state of a resting game.
#pragma once

#include "media/paint/Figure.h"

namespace art {

void jackpotPlate(cairo_t* c, Size size);
void playersPill(cairo_t* c, Size size);  // its middle can be stretched
void newSeal(cairo_t* c, Size size);
void hotSeal(cairo_t* c, Size size);
void comingSoonRibbon(cairo_t* c, const std::string& words, Size size);
void maintenancePlate(cairo_t* c, const std::string& words, Size size);

}  // namespace art
