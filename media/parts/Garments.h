// Clothes for actors who are seen from head to foot.
#pragma once

#include "media/parts/Actor.h"

namespace art {

// Long, and drawn in at the waist; with the neck above it. `hem` is half its width at the ground.
void gown(Figure& figure, const Actor& who, const Hue& silk, Colour trim, double hem = 2.5);
// A veil behind head and shoulder, on the side from which she turns away; its length counts from the neck.
void veil(Figure& figure, const Actor& who, const Hue& silk, double length, double wind = 0);

// Both arms wear the same.
struct Sleeves {
    double covered;  // how much of the arm
    Hue cloth;
    Colour cuff;
    double flare = 1;
};
Point sleevedArm(Figure& figure, const Actor& who, Reach reach, const Sleeves& sleeves);  // tells where a closed hand holds something

}  // namespace art
