// What modelled heroes wear, hold and throw.
#pragma once

#include "media/sculpt/Sculpture.h"

namespace art {

// Brighter than a mirror: gold as stories have it.
constexpr Finish gilded{.gloss = .5, .focus = 50, .fuzz = 0, .flesh = .4, .glow = .16};

void goldCoin(Mass& gold, const Joint& at, double radius);  // with a star, facing the joint's z

// Around the head at `at`, its points upwards, with a jewel on each.
void crown(Sculpture& sculpture, const Joint& at, double radius, double high);

struct Stripes {
    Vec from, to;   // along a limb, on the mass's joint
    double width;   // of the limb
    int count;
    Colour colour;
};
void stripe(Mass& fur, const Stripes& stripes);  // from both edges inwards, as a tiger has them

}  // namespace art
