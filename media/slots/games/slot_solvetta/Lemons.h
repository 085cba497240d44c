// Drawings of lemons that the slot's symbols, background and tile share.
#pragma once

#include "media/parts/Plants.h"

namespace art::slot_solvetta {

constexpr Colour cobalt = 0x1c4cd0, glaze = 0xfffbee;
const LeafColours lemonGreen{0x0a4c28, 0x6cd848};

void lemon(Figure& figure, Point centre, double halfLength, double turn);
void lemonTwig(Figure& figure, Point at, double angle, double size);  // two leaves and a fruit
void paintedPlate(Figure& figure, Point centre, double radius, double phase);

}  // namespace art::slot_solvetta
