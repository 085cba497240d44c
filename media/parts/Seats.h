// Who sits half turned to the side: the thighs come towards us, and weigh on what bears them.
#pragma once

#include <array>

#include "media/parts/Strides.h"

namespace art {

struct SeatedLeg {
    double side;        // of the hip
    Point knee, ankle;  // in half widths of the face from the neck
    double toes;        // the way they point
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
