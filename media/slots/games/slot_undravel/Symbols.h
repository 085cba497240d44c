// Drawings for the slot Teahouse of Undravel: the singer Undravel, her friends, and food and drink.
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

void crown(Figure& figure, Point foot, double size);  // the crown of the singer

void scene(cairo_t* under, bool dusk);
void moonGarden(cairo_t* under);  // a garden in dark green, from which white silk stands out

WinScenery winScenery();

}  // namespace art::slot_undravel
