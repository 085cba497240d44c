// How large people carry themselves: arms folded, or in a gown that stands on the ground like a bell.
#pragma once

#include "media/parts/Actor.h"
#include "media/sculpt/Sculpture.h"

namespace art {

Bend hanging(const Actor& who, double side, Point wrist);  // an arm whose elbow hangs beside the trunk; places as for `Reach`

struct FoldedArms {
    double covered;  // of each arm
    Hue cloth;
    Colour cuff{0, 0};
    Colour bracelet{0, 0};
};
void foldArms(Figure& figure, const Actor& who, const FoldedArms& arms);

struct Bell {
    Point waist;
    double girth, hem;  // half the width there, and on the ground
    Colour silk, trim;
};
Mass& bell(Sculpture& sculpture, const Bell& gown);

}  // namespace art
