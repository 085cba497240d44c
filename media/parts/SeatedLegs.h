// Draws the legs of a person who sits half turned to the side, so that the thighs point towards the viewer.
// `bootedLegs` also draws legs that stand.
#pragma once

#include <array>

#include "media/parts/Strides.h"

namespace art {

struct SeatedLeg {
    double side;        // -1 for the leg on the left, 1 for the other
    Point knee, ankle;  // in half widths of the face, from the neck
    double toes;        // the direction of the toes, in radians
    double width;       // width of the thigh
};

struct BootedLegs {
    bool seated;
    std::array<SeatedLeg, 2> sitting;
    std::array<Stride, 2> standing;
    Hue cloth, leather;
    std::function<void(const Joints&)> boot;  // draws a boot over each leg
};

void bootedLegs(Figure& figure, const Actor& who, const BootedLegs& legs);

}  // namespace art
