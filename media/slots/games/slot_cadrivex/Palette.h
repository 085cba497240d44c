// Colours, light and ornaments that this slot's pictures of animals share.
#pragma once
#include "media/paint/Figure.h"
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"

namespace art::slot_cadrivex {

const Colour turquoise = 0x2cd6c4, coral = 0xff5638, ivory = 0xfff0cc, sunYellow = 0xffbe2e;
const std::vector<Colour> beadColours{coral, ivory, turquoise, ivory, sunYellow, ivory};

// Light at dusk. The horizon gives the animals sand-coloured edges.
Light duskLight();

// A broad collar of beads, in rows from `upper` to `lower`. It hides the end of the animal's neck.
void collar(Figure& figure, const Line& upper, const Line& lower, int rows);

// A small drum seen from above: laced skin in a copper hoop.
void drum(Figure& figure, Point centre, double radius);
void standingDrum(Figure& figure, Point foot, double height);  // with beads around its waist

}  // namespace art::slot_cadrivex
