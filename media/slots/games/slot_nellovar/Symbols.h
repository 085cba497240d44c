// Drawings for the slot Weathercock Whirl, which is set on a farm among fields of wheat.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_nellovar {

void copperCock(Figure& figure, double phase);
void weathercock(Figure& figure, double phase);
void windmill(Figure& figure, double phase);
void hayTwister(Figure& figure, double phase);

void wheatEar(Figure& figure, Point foot, double angle, double length);
void tractor(Figure& figure, double phase);
void barnAt(Figure& figure, Point foot, double open);
void redBarn(Figure& figure, double phase);
void maizeCob(Figure& figure, double phase);
void dairyCow(Figure& figure, double phase);
void baleAt(Figure& figure, Point middle, double radius, double turn);
void hayBale(Figure& figure, double phase);

void scene(cairo_t* under, bool storm);

// The cock and the cow who cheer, each on 300 x 340 units.
void crowingCock(Figure& figure);
void gladCow(Figure& figure);
void setCheeringFigures(SlotLook& look);  // sets the figures that cheer beside the amount won
WinScenery winScenery();

}  // namespace art::slot_nellovar
