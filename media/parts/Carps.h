// Carps that leap, modelled from nose to tail.
#pragma once

#include "media/parts/Eyeballs.h"

namespace art {

// On 150 x 134 units, leaping to the upper left; `beat` from -1 to 1 moves fins and tail.
struct Carp {
    Colour coat, patch, fin;
    double beat = 0, closed = 0;
};
void leapingCarp(Sculpture& sculpture, const Carp& carp);

}  // namespace art
