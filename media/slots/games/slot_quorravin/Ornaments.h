// Drawings that the slot's symbols, background and tile share.
#pragma once

#include "media/paint/Figure.h"

namespace art::slot_quorravin {

const Tones rosewood{0xb05438, 0x6a2416, 0x340c08};
constexpr Colour cinnabar = 0xe0202c;

void compass(Figure& figure, Point centre, double radius, double needle);
void cashCoin(Figure& figure, Point centre, double radius);
void tassel(Figure& figure, Point knot, double length, double sway = 0);
Shape cloudScroll(Point centre, double halfWidth);

}  // namespace art::slot_quorravin
