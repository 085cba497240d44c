// Heads of birds in space: swan or heron, sparrow or parrot is a matter of a few numbers.
#pragma once

#include "media/parts/Eyeballs.h"

namespace art {

// Lengths are in half widths of the head.
struct BirdHead {
    Joint joint;                 // its middle; the beak points to the viewer until it is turned
    double size;                 // half its width, in units
    Colour coat, beak, iris = 0x7a3a10;
    double bill = 1, thick = .3; // length and height of the beak
    double hook = 0;             // how far its tip bends down; below 0 it bends up
    double open = 0;             // the beak, from 0 to 1
    double eye = 1;
    Colour lid{0, 0};            // the coat's, without one of its own
    Point gaze = {};
    double closed = 0, stern = 0;
    Finish plumes = finish::feather;
};

// The mass of its feathers, on the head's joint, so that masks, crests and a neck can be added.
Mass& birdHead(Sculpture& sculpture, const BirdHead& bird);

}  // namespace art
