// The legs of somebody who sits half turned to the side, so that the thighs come towards the viewer.
#pragma once

#include <array>

#include "media/parts/Strides.h"

namespace art {

struct SeatedLeg {
    double side;        // -1 is the leg on the left
    Point knee, ankle;  // in half widths of the face from the neck
    double toes;        // the direction in which they point, in radians
    double width;       // of the thigh
};

struct BootedLegs {
    bool seated;
    std::array<SeatedLeg, 2> sitting;
    std::array<Stride, 2> standing;
    Hue cloth, leather;
    std::function<void(const Bend&)> boot;  // goes over each leg
};

void bootedLegs(Figure& figure, const Actor& who, const BootedLegs& legs);

}  // namespace art
