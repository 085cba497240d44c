// The pictures that dice and the spinning top show instead of pips. Each fills 100 x 100 units.
#pragma once

#include "media/paint/Figure.h"

namespace art::dice {

using Creature = void (*)(Figure&);

void fish(Figure&);
void prawn(Figure&);
void gourd(Figure&);
void cashCoin(Figure&);
void crab(Figure&);
void rooster(Figure&);
void tiger(Figure&);
void horseshoeCrab(Figure&);
void hibiscus(Figure&);

Layer creaturePicture(Creature, double pixelsPerUnit);                // includes the outline
void stamp(cairo_t* c, const Layer& creature, Point middle, double size);

}  // namespace art::dice
