// What arms wear.
#pragma once
#include "media/parts/Limbs.h"

namespace art {

// An arm from the trunk, out of which it grows without an edge, to the hand.
struct DressedArm {
    Bend bones;
    double width;  // its own, at the shoulder
    Colour skin;
    Grasp grasp = Grasp::none;
    Hand hand = {};
    Paint cloth = white;
    double covered = .9;  // of the arm: 0 nothing, .5 down to the elbow
    Colour cuff = white;
    double flare = 1;  // of the sleeve, which is else as narrow as the arm in it
    Matter weave = matter::cloth;
};
void dressedArm(Figure& figure, const DressedArm& arm);

// The long silk that singers throw from their wrists. It turns over as it flies, and shows its other side.
void flyingSilk(Figure& figure, const Line& way, double width, Colour hem, double turns = 2);

}  // namespace art
