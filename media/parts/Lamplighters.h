// Marrovex and the pilots who light the stars with him. They fly on canvas wings, and each carries a hand lamp.
#pragma once
#include "media/parts/Faces.h"

namespace art {

struct Lamplighter {
    Hue coat;
    Colour canvas, trim;  // of the wings
    Colour hair, scarf, glow;  // glow: of the lamp
    enum { flyingCap, curls, tallHat, braids } head;
    Face face;
};
extern const Lamplighter marrovex, brastel, corrindane, dessavell;

struct Flight {
    double flap = 0;    // of the wings, from -1 to 1
    double closed = 0;  // the eyes
    double aims = 0;    // 1: the lamp is held out
    double spread = 1;  // of the wings
    double trail = 0;   // of the legs, behind him; below 0 he throws them forward
};

constexpr double flightWidth = 300, flightHeight = 240;

void inFlight(Figure& figure, const Lamplighter& who, const Flight& how);  // on 300 x 240 units
void bustOf(Figure& cell, const Lamplighter& who, double phase);          // a symbol, but for its name plate and outline
void handLamp(Figure& figure, Point handle, double size, Colour glow, double lit = 1);

}  // namespace art
