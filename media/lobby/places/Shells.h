// Mother of pearl, large enough to stand in.
#pragma once

#include "media/paint/Figure.h"

namespace art {

// One half of a shell, in ribs that fan out from the hinge.
struct PearlyValve {
    Point hinge;
    double across, up;  // `up` is negative for the lower half
    int ribs;
    Tones nacre;  // from the hinge outwards
};
void pearlyValve(Layer& picture, const PearlyValve& valve);

// Light glides around it in bands of rose, gold and green.
void largePearl(Figure& figure, Point at, double radius);

}  // namespace art
