// Draws lucky charms: boat-shaped gold ingots, coins with a square hole, and tassels.
#pragma once

#include "media/paint/Figure.h"

namespace art {

void ingot(Figure& figure, Point middle, double halfWidth, const Tones& metal);
void holedCoin(Figure& figure, Point middle, double radius, const Tones& metal, double turn = 0);
void silkTassel(Figure& figure, Point top, double length, Colour silk, double sway = 0);

}  // namespace art
