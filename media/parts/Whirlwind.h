// Draws a whirlwind: a funnel, and streams of air that wind around it.
#pragma once

#include "media/paint/Figure.h"

namespace art {

struct Funnel {
    Point top;  // the middle of the widest ring
    double height, halfWidth;
    Hue hue;
    double phase = 0;  // the funnel turns and sways once while the phase runs from 0 to 1

    Point middleAt(double share) const;  // `share` is 0 at the top, 1 at the foot
    double halfWidthAt(double share) const { return halfWidth * (.1 + .9 * std::pow(1 - share, 1.1)); }
};

void whirlwind(Figure& figure, const Funnel& funnel);

}  // namespace art
