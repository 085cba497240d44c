// People who have won: seen from the hips up, with their arms in the air. Places on them are in half widths of the face,
// from its centre.
#pragma once

#include <array>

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

// Beasts that stand like people. `neck` is the middle between their shoulders, `size` half of what lies between those.
struct Beast {
    Point neck;
    double size;
    Paint coat;
    Drawing markings = {};  // over all of it
    Colour belly = white, pads = 0x40282c;
    Matter hide = matter::fur;
};

void beastTrunk(Figure& figure, const Beast& beast, double foot);
void raisedPaw(Figure& figure, const Beast& beast, double side, Point elbow, Point wrist);  // in sizes from its neck

// Three rows of feathers, spread upwards from the shoulder; the colours are those of the tips, the longest first.
void raisedWing(Figure& figure, Point shoulder, double side, double length, const std::array<Hue, 3>& rows, double spread = 1.35);

// What is laid out on a sheet of its own, whose middle then lies at `middle`. A zoom below 0 mirrors it.
void pasted(Figure& figure, Size sheet, Point middle, double zoom, const std::function<void(Figure&)>& draw, double turn = 0);

// A finished figure on the sheet that celebrations have for it.
Drawing cheering(std::function<void(Figure&)> who, Colour outline);

}  // namespace art
