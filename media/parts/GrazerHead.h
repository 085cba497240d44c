// Heads of beasts that graze, in space: cow or horse, zebra or goat is a matter of a few numbers.
#pragma once

#include "media/parts/Eyeballs.h"

namespace art {

// Lengths are in half widths of the head.
struct GrazerHead {
    Joint joint;               // between the eyes
    double size;               // half its width, in units
    Colour coat, muzzle;
    Colour within = 0xf0a8a0;  // of the ears
    double length = 1;         // from the eyes down to the nose
    double broad = 1;          // the muzzle
    double ear = 1, prick = 0; // their size; 0 hangs to the side, 1 stands upright
    Colour iris = 0x6a3a14;
    double eye = 1, closed = 0, laugh = .5;
    Point gaze = {};
    Finish fur = finish::fur;
};

// The mass of its coat, so that more can be added: blazes, stripes, horns' roots.
Mass& grazerHead(Sculpture& sculpture, const GrazerHead& beast);

}  // namespace art
