// Draws the legs of a person (`Actor`) who runs, lunges or leaps. The places of the knees are computed from those of
// the feet.
#pragma once

#include "media/parts/Actor.h"

namespace art {

struct Stride {
    double side;         // -1 for the leg on the left, 1 for the other
    Point ankle;         // the wanted place of the ankle, in half widths of the face from the neck
    double toes;         // the direction of the toes, in radians
    double bow = 0;      // -1 and 1 bend the knee to the left and right, 0 bends it outwards
    double width = 1.6;  // width of the thigh
};

Joints jointsOf(const Actor& who, const Stride& stride);  // hip, knee and ankle
void stride(Figure& figure, const Actor& who, const Stride& stride, const Hue& cloth, const Hue& leather);

// Returns the point at which a closed hand holds a thing.
Point gripOf(const Actor& who, const ArmPose& pose);

}  // namespace art
