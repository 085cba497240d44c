// Draws Marrovex and three other pilots, who light the stars. They fly on canvas wings, and each carries a lamp.
#pragma once
#include "media/parts/Faces.h"

namespace art {

struct Lamplighter {
    Hue coat;
    Colour canvas, trim;  // colours of the wings
    Colour hair, scarf, glow;  // `glow` is the lamp's colour
    enum { flyingCap, curls, tallHat, braids } head;
    Face face;
};
extern const Lamplighter marrovex, brastel, corrindane, dessavell;

struct Flight {
    double flap = 0;    // how far the wings are raised, from -1 to 1
    double closed = 0;  // how far the eyes are closed
    double aims = 0;    // how far the pilot holds the lamp out, from 0 to 1
    double spread = 1;  // how far the wings are spread, from 0 to 1
    double trail = 0;   // how far the legs trail behind; negative: they point forward
};

constexpr double flightWidth = 300, flightHeight = 240;

void inFlight(Figure& figure, const Lamplighter& who, const Flight& how);  // on 300 x 240 units
// A reel's symbol without its name plate and outline.
void bustOf(Figure& cell, const Lamplighter& who, double phase);
void handLamp(Figure& figure, Point handle, double size, Colour glow, double lit = 1);

}  // namespace art
