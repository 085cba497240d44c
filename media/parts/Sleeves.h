// What arms wear.
#pragma once
#include "media/parts/Limbs.h"

namespace art {

// An arm's way from shoulder to wrist, soft at the elbow, and its outline.
Line alongArm(const Bend& bones, double spacing);
Shape limb(const Line& way, double widthAtRoot, double widthAtTip);

// An arm from the trunk, out of which it grows without an edge, to the hand.
struct DressedArm {
    Bend bones;
    double width;  // of the arm itself, at the shoulder
    Colour skin;
    Drawing hand;
    Paint cloth;
    double covered = .9;  // of the arm: 0 nothing, .5 down to the elbow
    Colour cuff = white;
    double flare = 1;  // of the sleeve, which is else as narrow as the arm in it
    Matter weave = matter::cloth;
};
void dressedArm(Figure& figure, const DressedArm& arm);
Paint sleeveOf(const Bend& bones, const Hue& cloth);  // lit like the trunk at the shoulder on the elbow's side
Paint sleeveOf(const Bend& bones, const Hue& cloth, bool left);  // for arms whose elbow doesn't tell at which shoulder they are

// The long silk that singers throw from their wrists. It turns over as it flies, and shows its other side.
void flyingSilk(Figure& figure, const Line& way, double width, Colour hem, double turns = 2);

}  // namespace art
