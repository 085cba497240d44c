// Draws arms in sleeves.
#pragma once
#include "media/parts/Limbs.h"

namespace art {

// The line from shoulder to wrist, rounded at the elbow.
Line alongArm(const Joints& joints, double spacing);
Shape limb(const Line& path, double widthAtRoot, double widthAtTip);

// An arm that grows out of the trunk without an edge, with its hand.
struct DressedArm {
    Joints joints;
    double width;  // the arm's width at the shoulder, without the sleeve
    Colour skin;
    Drawing hand;
    Paint cloth;
    double covered = .9;  // how much of the arm is covered: 0 nothing, .5 down to the elbow
    Colour cuff = white;
    double flare = 1;  // how wide the sleeve opens; at 1 it is as narrow as the arm
    Matter weave = matter::cloth;
};
void dressedArm(Figure& figure, const DressedArm& arm);
// Paint for a sleeve, lit from the left. The arm is taken for the left one if its elbow lies to the left of its
// shoulder.
Paint sleeveOf(const Joints& joints, const Hue& cloth);
// The same for an arm whose elbow may lie on the other side. `left`: whether it is the left arm.
Paint sleeveOf(const Joints& joints, const Hue& cloth, bool left);

// The long silk sleeves that opera singers throw from their wrists. The silk turns over as it flies, and shows its
// other side.
void flyingSilk(Figure& figure, const Line& path, double width, Colour hem, double turns = 2);

}  // namespace art
