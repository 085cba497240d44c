// Drawings for the slot Cherry Lane Cat, which is set in a lane of sweet shops, where cats live.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_norvessa {

void shopkeeper(Figure& figure, double phase);

void fanDancer(Figure& figure, double phase);
void whiteCat(Figure& figure, double phase);
// A cat who sits on a roof. Her tail hangs over the tiles.
void roofCat(Figure& figure, Point seat, double size, const Tones& coat, Colour stripes);
void birdOnTwig(Figure& figure, double phase);

void spinningTop(Figure& figure, double phase);
void shopFront(Figure& figure, Point foot, Colour curtain, double phase, bool lit);
void woodenShop(Figure& figure, double phase);
void dumplingStick(Figure& figure, double phase);

void scene(cairo_t* under, bool dusk);

void setCheeringFigures(SlotLook& look);  // sets the figures that cheer beside the amount won
WinScenery winScenery();

}  // namespace art::slot_norvessa
