// Colours, light and ornaments that the animals of the waterhole share.
#pragma once
#include "media/paint/Figure.h"
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"

namespace art::slot_cadrivex {

const Colour turquoise = 0x2cd6c4, coral = 0xff5638, ivory = 0xfff0cc, sunYellow = 0xffbe2e;
const std::vector<Colour> beadColours{coral, ivory, turquoise, ivory, sunYellow, ivory};

// Dusk light: the rim comes from the sand-coloured horizon.
Light duskLight();

// A broad bead collar; the animal's neck ends in it. Rows run from the first line to the last.
void collar(Figure& figure, const Line& upper, const Line& lower, int rows);

// A small drum seen from above: laced skin in a copper hoop.
void drum(Figure& figure, Point centre, double radius);
void standingDrum(Figure& figure, Point foot, double height);  // with beads around its waist

}  // namespace art::slot_cadrivex
