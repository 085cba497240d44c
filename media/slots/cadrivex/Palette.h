// What the animals of the waterhole share.
#pragma once
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/paint/Shape.h"

namespace art::cadrivex {

const C turquoise = hex(0x2cd6c4), coral = hex(0xff5638), ivory = hex(0xfff0cc), sunYellow = hex(0xffbe2e);
const std::vector<C> beadColours{coral, ivory, turquoise, ivory, sunYellow, ivory};

// Dusk light: the rim comes from the sand-coloured horizon.
Light duskLight();

// A broad bead collar; the animal's neck ends in it. Rows run from the first line to the last.
void collar(Figure& figure, const std::vector<Node>& upper, const std::vector<Node>& lower, int rows);

// A small drum seen from above: laced skin in a copper hoop.
void drum(Figure& figure, P centre, double radius);

}  // namespace art::cadrivex
