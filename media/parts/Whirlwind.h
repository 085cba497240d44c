// A funnel of wind, ring upon ring.
#pragma once

#include "media/paint/Figure.h"

namespace art {

struct Funnel {
    Point top;  // the middle of its widest ring
    double height, halfWidth;
    Hue hue;
    double phase = 0;  // from 0 to 1 it turns and sways once

    Point middleAt(double share) const;  // 0 is its top, 1 its foot
    double halfWidthAt(double share) const { return halfWidth * (.1 + .9 * std::pow(1 - share, 1.1)); }
};

void whirlwind(Figure& figure, const Funnel& funnel);

}  // namespace art
