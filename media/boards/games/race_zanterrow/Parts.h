// The parts of the pictures for the frogs' race. Racers count from 1.
#pragma once

#include "media/boards/races/RaceArt.h"

namespace art::race_zanterrow {

const Hue& skinOf(int racer);

// A sitting frog on 100 x 90 units. Racer 0 is one of the rare frogs, who wear no clothes.
void sittingFrog(Figure&, const Hue&, int racer = 0, double breath = 0, const Paint* skin = nullptr);
void leapingFrog(cairo_t* c, int racer);  // leaps towards the player out of a crown of water, on 380 x 400 units
// Seen from above, swims to the left, on 155 x 111 units.
void swimmingFrog(Figure&, const Hue&, int racer, double phase);
void wake(Layer&, double phase);                       // drawn beneath a swimmer
void splash(Layer&, double phase);                     // drawn over a swimmer's feet
void fish(Figure&, int kind, double phase);            // swims to the left, on 70 x 36 units
void fly(Figure&, double phase);                       // drawn on a field of 70 x 70 units

void lilyPad(Figure&, Point middle, double radius, double notch, double squash = 1);
void waterLily(Figure&, Point middle, double radius, Colour);

void pondBed(cairo_t* c);
void ripples(cairo_t* c);
void surface(cairo_t* c, bool dusk);
void banks(cairo_t* c, bool dusk);
void wave(cairo_t* c);       // a wave that runs to the right
void whirlpool(cairo_t* c);

}  // namespace art::race_zanterrow
