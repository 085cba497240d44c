// Heads with long jaws in space: dinosaurs, morays, crocodiles.
#pragma once

#include "media/parts/Eyeballs.h"

namespace art {

// Lengths are in half widths of the skull; the snout points to the viewer until the joint is turned.
struct SaurianHead {
    Joint joint;                  // the middle of the skull
    double size;                  // half its width, in units
    Colour hide, under;           // under: the lower jaw
    Colour iris = 0xffc818, brow{0, 0};
    double snout = 1.5, broad = 1;
    double gape = 0;              // the lower jaw, in radians
    double teeth = .24;           // the longest; 0 without any
    double eye = 1, slit = .4, stern = .3, closed = 0;
    Finish skin{.gloss = .3, .focus = 16, .fuzz = .25, .flesh = .25, .relief = .9, .width = 4, .length = 4};
};

// The mass of its skull and upper jaw, so that horns' roots and stripes can be added.
Mass& saurianHead(Sculpture& sculpture, const SaurianHead& beast);

void horn(Sculpture& sculpture, const Joint& joint, Vec root, Vec tip, double width, Colour colour = 0xfff0c8, Vec bend = {});

}  // namespace art
