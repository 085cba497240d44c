// Bulls and buffaloes in space.
#pragma once

#include "media/parts/Eyeballs.h"

namespace art {

enum class Horns { raised, sweeping };  // a bull's, and a water buffalo's

// Lengths are in half widths of the head.
struct Ox {
    Joint joint;  // between the eyes
    double size;  // half its width, in units
    Colour coat, muzzle, tuft;
    Horns horns = Horns::raised;
    Colour horn = 0xfff0d0;
    Colour iris = 0x7a4418;
    Point gaze = {};
    double closed = 0, stern = 0, laugh = .5;
    bool ring = false;  // in his nose
};

// The mass of his coat, so that a neck and a body can be added.
Mass& oxHead(Sculpture& sculpture, const Ox& ox);

}  // namespace art
