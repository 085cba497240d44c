// People who have won: seen from the hips up, with their arms in the air. Places on them are in half widths of the face,
// from its centre.
#pragma once

#include "media/parts/Folk.h"

namespace art {

struct Cheerer {
    Face face;
    Hue cloth;
    double broad = 1;       // the shoulders
    double sleeve = .8;     // so much of the arms is covered: 0 nothing, .5 down to the elbow
    Colour cuff = white;
    Matter weave = matter::cloth;
};

enum class Palm { open, clenched, none };  // `none` where the figure draws a hand of its own

void trunk(Figure& figure, const Cheerer& who, double foot, const Drawing& details = {});  // and the neck
void raisedArm(Figure& figure, const Cheerer& who, double side, Point elbow, Point wrist, Palm palm = Palm::open);

// Where a clenched hand holds what stands in it.
Point gripOf(const Cheerer& who, Point elbow, Point wrist);

// A finished figure on the sheet that celebrations have for it.
Drawing cheering(std::function<void(Figure&)> who, Colour outline);

}  // namespace art
