// Teahouse of Undravel: the singer, her friends, and what is served.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_undravel {

void singer(Figure& figure, double phase);
void painter(Figure& figure, double phase);
void matchmaker(Figure& figure, double phase);
void storyteller(Figure& figure, double phase);

void dumplings(Figure& figure, double phase);
void tasselledSpear(Figure& figure, double phase);
void songBook(Figure& figure, double phase);

void singerCheers(Figure& figure);  // at the left of the amount won
void matchmakerCheers(Figure& figure);  // at the right of the amount won

void crown(Figure& figure, Point foot, double size);  // crown of the singer, who is the teahouse's queen

void scene(cairo_t* under, bool dusk);
void moonGarden(cairo_t* under);  // a garden in deep jade, against which white silk shines

Triumph triumph();

}  // namespace art::slot_undravel
