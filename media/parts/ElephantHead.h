// An elephant's head in space, whose trunk goes wherever one wants.
#pragma once

#include "media/parts/Eyeballs.h"

namespace art {

// Lengths are in half widths of the skull.
struct ElephantHead {
    Joint joint;
    double size;                // half the skull's width, in units
    Colour hide = white, within = white;  // skin, and the inside of the ears
    std::vector<Vec> trunk = {{0, 1, 1}, {.1, 1.6, 1.1}, {.7, 1.9, 1.2}, {1.2, 1.6, 1.3}, {1.3, 1.2, 1.4}};  // from its root on
    double ear = 1, flap = 0;   // their size; how far they are swept forwards
    double tusk = 1;
    Colour iris = 0xa85a18;
    double closed = 0;
    Point gaze = {};
};

Mass& elephantHead(Sculpture& sculpture, const ElephantHead& elephant);

}  // namespace art
