// Legs that find their knees, for actors who run, lunge and leap.
#pragma once

#include "media/parts/Actor.h"

namespace art {

struct Stride {
    double side;         // -1 is the leg on the left
    Point ankle;         // where it shall be, in half widths of the face from the neck
    double toes;         // the direction in which they point, in radians
    double bow = 0;      // -1 and 1 bend the knee to the left and right, 0 outwards
    double width = 1.6;  // of the thigh
};

Bend bones(const Actor& who, const Stride& stride);  // from the hip over the knee to the ankle
void stride(Figure& figure, const Actor& who, const Stride& stride, const Hue& cloth, const Hue& leather);

// The place in a closed hand for the thing that it holds.
Point gripOf(const Actor& who, const Reach& reach);

}  // namespace art
