// Glossy fruit, each about `radius` around its centre.
#pragma once
#include "media/paint/Figure.h"

namespace art {

void apple(Figure& figure, Point centre, double radius, Colour colour = 0xf03028);
void cherries(Figure& figure, Point centre, double radius, Colour colour = 0xe0142c);
void citrus(Figure& figure, Point centre, double radius, Colour colour = 0xff9a1c);  // orange, lime
void lemon(Figure& figure, Point centre, double radius, double turn = -.4);
void grapes(Figure& figure, Point centre, double radius, Colour colour = 0x8a3ce0);
void strawberry(Figure& figure, Point centre, double radius);
void plum(Figure& figure, Point centre, double radius, Colour colour = 0x6a3cc8);  // fig, olive, date
void melonSlice(Figure& figure, Point centre, double radius);

}  // namespace art
