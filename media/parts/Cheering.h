// Draws figures that cheer beside an amount won: people from the hips up, animals that stand like people, and things
// that leap for joy.
#pragma once

#include <array>

#include "media/parts/Folk.h"

namespace art {

// Draws a cheering figure on 300 x 340 units, with golden light from behind and a line around it. Figures are laid out
// for the left side; use `mirrored` at 150 for the right side.
Drawing cheering(std::function<void(Figure&)> who, Colour line = 0x2a1008);

enum class Palm { open, clenched, none };  // `none`: the caller draws the hand

struct Cheerer {
    Face face;
    Hair hair = {};
    Hue cloth;
    Point left = {}, right = {};  // places of the hands of a `cheerer`; left and right as the player sees them
    double broad = 1;             // how broad the shoulders are
    double sleeve = .8;           // how much of the arms is covered: 0 nothing, .5 down to the elbow
    Colour cuff = white;
    Matter weave = matter::cloth;
    Palm palm = Palm::open;
    Drawing dress = {};                      // drawn on the trunk
    // Draws a head instead of the usual one, with anything that hangs around the neck.
    std::function<void(Figure&)> head = {};
};

// Draws trunk, arms and head. Draw a hat and things in the hands afterwards.
void cheerer(Figure& figure, const Cheerer& who);

// The parts of a cheerer. The places of joints are counted from the middle of the face, in half widths of the face.
void trunk(Figure& figure, const Cheerer& who, double foot = 340, const Drawing& details = {});  // includes the neck
void raisedArm(Figure& figure, const Cheerer& who, double side, Point elbow, Point wrist, Palm palm = Palm::open);
Point gripOf(const Cheerer& who, Point elbow, Point wrist);  // where a clenched hand holds a thing

struct RaisedArm {
    Joints joints;
    double width;
    Hue cloth;
    Colour skin, cuff;
    Palm palm = Palm::open;
    double sleeve = .9;
    Matter weave = matter::cloth;
};
void raisedArm(Figure& figure, const RaisedArm& arm);
Point gripOf(const RaisedArm& arm);

// `neck` lies in the middle between a beast's shoulders; `size` is half the distance between the shoulders.
struct Beast {
    Point neck;
    double size;
    Paint coat;
    Drawing markings = {};  // drawn over the whole body
    Colour belly = white, pads = 0x40282c;
};
void beastTrunk(Figure& figure, const Beast& beast, double foot);
// Elbow and wrist count from the neck, in units of `size`.
void raisedPaw(Figure& figure, const Beast& beast, double side, Point elbow, Point wrist);
void raisedPaw(Figure& figure, const Joints& joints, double width, const Paint& coat, Colour pads = 0xff8098, const Drawing& markings = {});

// A wing of three rows of feathers, spread upwards from the shoulder. `rows` are the colours of the tips, the longest
// feathers first.
void raisedWing(Figure& figure, Point shoulder, double side, double length, const std::array<Hue, 3>& rows, double spread = 1.35);

// A mouth wide open with joy; `half` is half its width.
void laughingMouth(Figure& figure, Point middle, double half, double open = 1, double turn = 0);
// A large, bright eye with lids. `look` moves the iris.
void livelyEye(Figure& figure, Point middle, double radius, Colour iris, Colour lid, Point look = {.2, -.1}, double lowered = .16);

// Draws a part that is laid out at another size. The part's point `of` lies at `to`.
void zoomed(Figure& figure, Point of, Point to, double zoom, const std::function<void(Figure&)>& draw, double turn = 0);

// Draws a finished picture from a sheet of its own, whose middle then lies at `middle`. A zoom below 0 mirrors the
// picture.
void pasted(Figure& figure, Size sheet, Point middle, double zoom, const std::function<void(Figure&)>& draw, double turn = 0);

}  // namespace art
