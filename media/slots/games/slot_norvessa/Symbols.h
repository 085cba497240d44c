// Cherry Lane Cat: a lane of sweet shops, and who is met there.
#pragma once

#include "media/sculpt/Sculpture.h"
#include "media/slots/SlotLook.h"

namespace art::slot_norvessa {

void shopkeeper(Figure& figure, double phase);

void fanDancer(Figure& figure, double phase);
void whiteCat(Figure& figure, double phase);
void roofCat(Figure& figure, Point seat, double size, Colour coat, Colour stripes);  // watches the lane, its tail over the tiles

struct CatsHead {
    Joint joint;
    double size;  // half its width
    Colour coat;
    Colour leftEar{0, 0}, rightEar{0, 0}, stripes{0, 0}, iris = 0x40b868;
    double closed = 0, laugh = .6;
};
void catsHead(Sculpture& cat, const CatsHead& head);

void birdOnTwig(Figure& figure, double phase);

void spinningTop(Figure& figure, double phase);
void shopFront(Figure& figure, Point foot, Colour curtain, double phase, bool lit);
void woodenShop(Figure& figure, double phase);
void dumplingStick(Figure& figure, double phase);

void scene(cairo_t* under, bool dusk);

void cheer(SlotLook& look);  // who stand beside what is won
Triumph triumph();

}  // namespace art::slot_norvessa
