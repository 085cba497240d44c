// Arms and hands, modelled in space.
#pragma once
#include "media/paint/Figure.h"
#include "media/sculpt/Space.h"

namespace art {

class Mass;

struct Bend {
    Point shoulder, elbow, wrist;
};

struct Hand {
    Point wrist = {};
    double angle = 0, length = 0;  // from there to the finger tips
    Colour skin = {};
    double thumb = 1;     // on the right of that way, or on its left for -1
    double spread = .12;  // of the fingers
    bool back = false;    // is seen, with the nails, instead of the palm
};

enum class Grasp { open, closed, pinching, pointing, none };

// An open hand; a fist around something that stands across it; what thumb and forefinger hold lies between their tips.
void openHand(Figure& figure, const Hand& hand);
void fist(Figure& figure, const Hand& hand);
void pinch(Figure& figure, const Hand& hand);
std::vector<Line> fingers(const Hand& hand);  // the bones of an open hand's four, from the knuckles to the tips

// A bare arm with its hand; the width is the shoulder's.
void arm(Figure& figure, const Bend& bend, double width, const Hand& hand, Grasp grasp);

// An arm in its sleeve, and the fist that holds what goes through `grip`.
void holdingArm(Figure& figure, Point shoulder, Point elbow, Point grip, double width, Colour skin, const Paint& sleeve);

// The same as parts of a body that is modelled elsewhere.
struct Joints {
    Vec shoulder, elbow, wrist;  // a folded arm brings its hand forwards
};
Joints inSpace(const Bend& bend, double width);
void arm(Mass& skin, const Joints& joints, double width, Colour colour);
void hand(Mass& skin, const Hand& hand, Grasp grasp, double z = 0);
void neck(Mass& skin, Point chin, Point pit, double width, Colour colour);

}  // namespace art
