// Drawings for the slot Winged Lamplighters. Its pilots fly out from a harbour on the clouds to light the stars.
#pragma once

#include "media/parts/Lamplighters.h"
#include "media/slots/SlotLook.h"

namespace art::slot_marrovex {

void eveningStar(Figure& figure, double phase);
void wildMarrovex(Figure& figure, double phase);
void lampOnCloud(Figure& figure, double phase);
void silverMoth(Figure& figure, double phase);
void oilCan(Figure& figure, double phase);
void matchbox(Figure& figure, double phase);
void weatherBalloon(Figure& figure, double phase);

void cloudPuffs(Figure& figure, Point middle, double width, Colour light, Colour shade, int seed);
void scene(cairo_t* c, const Hue& sky);  // `sky`: colours of the sky over the harbour
// A flying pilot, who holds the lamp on the side of the picture's middle.
void pilot(Layer& scene, const Lamplighter& who, Point at, double zoom);

void cheeringMoth(Figure& figure);  // on 300 x 340 units
void setCheeringFigures(SlotLook& look);  // sets the figures that cheer beside the amount won
WinScenery winScenery();

}  // namespace art::slot_marrovex
