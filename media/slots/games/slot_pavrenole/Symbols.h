// Drawings for the slot Thousand Lamp Peacock, which is set in a marble palace.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_pavrenole {

void peacockEye(Figure& figure, Point middle, double angle, double size);  // an eye on the fan of the peacock's tail
void peacock(Figure& figure, double phase);                                // head and fan, in one cell
void standingPeacock(Figure& figure, double phase);                        // three cells high
void dancingPeacock(Figure& figure);                                       // shown beside the amount won
void princess(Figure& figure, double phase);
void lampBearer(Figure& figure);                                        // on 300 x 480 units, down to her feet
void tigerCub(Figure& figure, double phase);

void handMirror(Figure& figure, double phase);
void mangoes(Figure& figure, double phase);
void ankleBells(Figure& figure, double phase);
void jasmineGarland(Figure& figure, double phase);

void oilLamp(Figure& figure, Point rim, double size);
void scene(cairo_t* under, bool night);

void setCheeringFigures(SlotLook& look);  // sets the figures that cheer beside the amount won
WinScenery winScenery();

}  // namespace art::slot_pavrenole
