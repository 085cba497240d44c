// Arms and hands. They are drawings of skin, so that a figure can add an arm and its hand as one piece:
//     figure.add(matter::skin, all({arm({shoulder, elbow, wrist}, 12, skin), fist({wrist, angle, 18, skin})}));
#pragma once
#include "media/paint/Figure.h"

namespace art {

Colour inShade(Colour skin);

// The joints of an arm. For a leg, these are hip, knee and ankle.
struct Joints {
    Point shoulder, elbow, wrist;
};

Drawing arm(const Joints& joints, double width, Colour skin);  // `width` is the width at the shoulder

struct Hand {
    Point wrist;
    double angle, length;  // direction and distance from the wrist to the finger tips
    Colour skin;
    double thumb = 1;     // 1: the thumb lies to the right of that direction; -1: to the left
    double spread = .12;  // how far the fingers are spread
};

Drawing openHand(const Hand& hand);
Drawing fist(const Hand& hand);  // closed around a thing that stands across the hand
Drawing pinch(const Hand& hand);  // thumb and forefinger hold a thing between their tips
// Lines through an open hand's four fingers, from the knuckles to the tips.
std::vector<Line> fingers(const Hand& hand);

// An arm in its sleeve, with a fist that closes around `grip`.
void holdingArm(Figure& figure, Point shoulder, Point elbow, Point grip, double width, Colour skin, const Paint& sleeve);

}  // namespace art
