// Shells of mother of pearl, large enough to stand in, and a pearl.
#pragma once

#include "media/paint/Figure.h"

namespace art {

// One half of a shell, with ribs that fan out from the hinge.
struct PearlyValve {
    Point hinge;
    double across, up;  // `up` is negative for the lower half
    int ribs;
    Tones nacre;  // colours from the hinge outwards
};
void pearlyValve(Layer& picture, const PearlyValve& valve);

// A pearl on which the light forms bands of rose, gold and green.
void largePearl(Figure& figure, Point at, double radius);

}  // namespace art
