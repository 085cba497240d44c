// What modelled heroes wear, hold and throw.
#pragma once

#include "media/parts/BeastHead.h"

namespace art {

// Brighter than a mirror: gold as stories have it.
constexpr Finish gilded{.gloss = .6, .focus = 40, .fuzz = 0, .flesh = .4, .glow = .14};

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

// Sits on its haunches and shows the player both soles. What it holds and wears comes on top.
struct Sitting {
    Colour coat, belly, foot, pad;
    double stout = 1;
    Finish fur = finish::fur;
};
Mass& sitting(Sculpture& sculpture, const Sitting& beast);

// An arm in a sleeve, with a cuff; its paw looks out.
void sleeve(Sculpture& sculpture, const Paw& arm, const Finish& weave, Colour cloth, Colour cuff);
// At the end of an arm, around something that stands upright there.
Paw fist(Vec from, Vec elbow, Vec to, double width, Colour coat);

void topHat(Sculpture& sculpture, const Joint& brim, double radius, Colour silk, Colour band);
void paddyHat(Sculpture& sculpture, const Joint& brim, double radius);  // a cone of palm leaves
void bowTie(Sculpture& sculpture, const Joint& at, double half, Colour silk);

void gift(Sculpture& sculpture, const Joint& middle, Size size, Colour paper, Colour band);

void put(Figure& figure, const Sculpture& sculpture, double zoom);  // larger or smaller than it was modelled

}  // namespace art
