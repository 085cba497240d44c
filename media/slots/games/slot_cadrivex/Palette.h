// What the animals of the waterhole share.
#pragma once
#include "media/paint/Figure.h"
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/sculpt/Sculpture.h"

namespace art::slot_cadrivex {

const Colour turquoise = 0x2cd6c4, coral = 0xff5638, ivory = 0xfff0cc, sunYellow = 0xffbe2e;
const std::vector<Colour> beadColours{coral, ivory, turquoise, ivory, sunYellow, ivory};

// Dusk light: the rim comes from the sand-coloured horizon.
Light duskLight();

// A broad collar of three rows of beads, half as wide as `width` says where it begins.
void collar(Sculpture& sculpture, Vec middle, double width, double radius);

// A string of such beads along a line that its joint sees from the front, and a jewel in copper.
void strung(Sculpture& sculpture, const Mass& on, const Joint& joint, const Line& line, double radius);
void jewel(Sculpture& sculpture, const Mass& on, const Joint& joint, Point at, double radius, Colour stone);

// A small drum seen from above: laced skin in a copper hoop.
void drum(Figure& figure, Point centre, double radius);
void standingDrum(Figure& figure, Point foot, double height);  // with beads around its waist

}  // namespace art::slot_cadrivex
