// Who cheer beside what is won: people from the hips up, beasts that stand like people, and things that leap for joy.
#pragma once

#include <array>

#include "media/parts/Folk.h"

namespace art {

// On a sheet of 300 x 340 units, with gold's light from behind and a line around it all. They are laid out for the
// left; `mirrored` about 150, they stand at the right.
Drawing cheering(std::function<void(Figure&)> who, Colour line = 0x2a1008);

enum class Palm { open, clenched, none };  // `none` where the figure draws a hand of its own

struct Cheerer {
    Face face;
    Hair hair = {};
    Hue cloth;
    Point left = {}, right = {};  // where the hands of a `cheerer` end up, as the player sees them
    double broad = 1;             // the shoulders
    double sleeve = .8;           // how much of the arms is covered: 0 nothing, .5 down to the elbow
    Colour cuff = white;
    Matter weave = matter::cloth;
    Palm palm = Palm::open;
    Drawing dress = {};                      // on the trunk
    std::function<void(Figure&)> head = {};  // instead of the usual one, with what hangs around the neck
};

// Trunk, arms and head; draw a hat and what the hands hold after them.
void cheerer(Figure& figure, const Cheerer& who);

// The pieces that a cheerer is made of. Joints are in half widths of the face, from its centre.
void trunk(Figure& figure, const Cheerer& who, double foot = 340, const Drawing& details = {});  // with the neck
void raisedArm(Figure& figure, const Cheerer& who, double side, Point elbow, Point wrist, Palm palm = Palm::open);
Point gripOf(const Cheerer& who, Point elbow, Point wrist);  // where a clenched hand holds what stands in it

struct RaisedArm {
    Bend bend;
    double width;
    Hue cloth;
    Colour skin, cuff;
    Palm palm = Palm::open;
    double sleeve = .9;
    Matter weave = matter::cloth;
};
void raisedArm(Figure& figure, const RaisedArm& arm);
Point gripOf(const RaisedArm& arm);

// `neck` is the middle between a beast's shoulders, `size` half the distance between those.
struct Beast {
    Point neck;
    double size;
    Paint coat;
    Drawing markings = {};  // over all of it
    Colour belly = white, pads = 0x40282c;
};
void beastTrunk(Figure& figure, const Beast& beast, double foot);
void raisedPaw(Figure& figure, const Beast& beast, double side, Point elbow, Point wrist);  // from its neck, in `size`s
void raisedPaw(Figure& figure, const Bend& bend, double width, const Paint& coat, Colour pads = 0xff8098, const Drawing& markings = {});

// Three rows of feathers, spread upwards from the shoulder; the colours are those of the tips, the longest first.
void raisedWing(Figure& figure, Point shoulder, double side, double length, const std::array<Hue, 3>& rows, double spread = 1.35);

// A mouth wide open with joy; `half` is half its width.
void laughingMouth(Figure& figure, Point middle, double half, double open = 1, double turn = 0);
// Large and bright, with lids; `look` moves the iris.
void livelyEye(Figure& figure, Point middle, double radius, Colour iris, Colour lid, Point look = {.2, -.1}, double lowered = .16);

// A part of the figure that is laid out at another size, with its point `of` at `to`.
void zoomed(Figure& figure, Point of, Point to, double zoom, const std::function<void(Figure&)>& draw, double turn = 0);

// A finished picture from a sheet of its own, whose middle then lies at `middle`. A zoom below 0 mirrors it.
void pasted(Figure& figure, Size sheet, Point middle, double zoom, const std::function<void(Figure&)>& draw, double turn = 0);

}  // namespace art
