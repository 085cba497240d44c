// Herons and egrets, who like to be looked at, and the dragonflies around them.
#pragma once

#include "media/sculpt/Sculpture.h"

namespace art {

struct Heron {
    Colour plumes, wing, tips;  // tips of the wing
    Colour beak = 0xffb020, crest = white;
    double lift = .8;  // of the wings, from 0 to 1
    double call = .5;  // how far the beak is open
    double closed = 0;
};
void heron(Figure& figure, const Heron& look, Point corner, double size);  // sits on 150 x 134 units, facing left

struct Dragonfly {
    Colour head, body, tail, wings;
    double beat = 0;  // of the wings, from -1 to 1
};
void dragonfly(Figure& figure, const Dragonfly& look, double tilt);  // on a symbol's units

}  // namespace art
