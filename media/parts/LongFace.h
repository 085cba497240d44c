// Long faces in space: horse or cow, camel or mule is a matter of a few numbers.
#pragma once

#include "media/parts/Eyeballs.h"

namespace art {

// Lengths are in half widths of the skull.
struct LongFace {
    Joint joint;                 // the middle of the brow
    double size;                 // half the skull's width, in units
    Colour coat, muzzle;
    Colour iris = 0x8a4c1c, within = 0xf0a0a0;  // of the ears
    double face = 1;             // its length
    double broad = 1;            // of the muzzle
    double ear = .8, fall = 1.1; // length of the ears, and their angle from upwards
    double eye = 1, closed = 0, stern = 0;
    Point gaze = {};
    double laugh = .4;           // 0: the mouth is shut
    bool teeth = true;
    Finish fur{.gloss = .12, .focus = 10, .fuzz = .4, .flesh = .25, .relief = .6, .width = 1.4, .length = 5};
};

// The mass of its fur, so that a mane, patches or horns' roots can be added.
Mass& longFace(Sculpture& sculpture, const LongFace& beast);

// A strap around the muzzle, and one to the brow on both sides.
void halter(Sculpture& sculpture, const LongFace& beast, Colour leather);

void foreleg(Sculpture& sculpture, Vec shoulder, Vec knee, Vec hoof, double width, Colour coat, Colour horn = 0x4c3438);

}  // namespace art
