// Fish, modelled from nose to tail.
#pragma once

#include "media/parts/Eyeballs.h"

namespace art {

// Soft rays that spread from a root; the angle is measured clockwise from upwards.
struct Fin {
    Vec root;
    double angle, length, width;  // the width is that of a ray
    int rays;
    double spread;
    Colour colour;
};
void fin(Sculpture& sculpture, const Fin& fin);

// On 150 x 134 units, leaping to the upper left; `beat` from -1 to 1 moves fins and tail.
struct Carp {
    Colour coat, patch, fin;
    double beat = 0, closed = 0;
};
void leapingCarp(Sculpture& sculpture, const Carp& carp);

}  // namespace art
