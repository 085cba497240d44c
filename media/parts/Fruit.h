// Glossy fruit, each about `radius` around its centre.
#pragma once
#include "media/paint/Matter.h"
#include "media/paint/Shape.h"

namespace art {

void apple(Figure& figure, P centre, double radius, C colour = hex(0xf03028));
void cherries(Figure& figure, P centre, double radius, C colour = hex(0xe0142c));
void citrus(Figure& figure, P centre, double radius, C colour = hex(0xff9a1c));        // orange, lime
void lemon(Figure& figure, P centre, double radius, double turn = -.4);
void grapes(Figure& figure, P centre, double radius, C colour = hex(0x8a3ce0));
void strawberry(Figure& figure, P centre, double radius);
void plum(Figure& figure, P centre, double radius, C colour = hex(0x6a3cc8));          // fig, olive, date
void melonSlice(Figure& figure, P centre, double radius);

}  // namespace art
