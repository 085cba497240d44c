// Draws clothes for a person (`Actor`) who is seen from head to foot.
#pragma once

#include "media/parts/Actor.h"

namespace art {

// A long dress with a narrow waist, and the neck above it. `hem` is half its width at the ground.
void gown(Figure& figure, const Actor& who, const Hue& silk, Colour trim, double hem = 2.5);
// A veil behind head and shoulder, on the side from which the actor turns away. `length` counts from the neck.
void veil(Figure& figure, const Actor& who, const Hue& silk, double length, double wind = 0);

// Sleeves, the same on both arms.
struct Sleeves {
    double covered;  // how much of the arm is covered
    Hue cloth;
    Colour cuff;
    double flare = 1;
};
// Draws an arm with its sleeve. Returns the point at which its closed hand holds a thing.
Point sleevedArm(Figure& figure, const Actor& who, ArmPose pose, const Sleeves& sleeves);

}  // namespace art
