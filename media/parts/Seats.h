// Who sits half turned to the side: the thighs come towards us, and weigh on what bears them.
#pragma once

#include "media/parts/Actor.h"

namespace art {

struct SeatedLeg {
    double side;        // of the hip
    Point knee, ankle;  // in half widths of the face from the neck
    double toes;        // the way they point
    double width;       // of the thigh
};

Bend seatedLeg(Figure& figure, const Actor& who, const SeatedLeg& leg, const Hue& cloth, const Hue& leather);

}  // namespace art
