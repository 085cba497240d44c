// Arms and hands. They are drawings of flesh, so that a figure adds an arm and its hand as one piece:
//     figure.add(matter::skin, all({arm({shoulder, elbow, wrist}, 12, skin), fist({wrist, angle, 18, skin})}));
#pragma once
#include "media/paint/Figure.h"

namespace art {

Colour inShade(Colour skin);

struct Bend {
    Point shoulder, elbow, wrist;
};

Drawing arm(const Bend& bend, double width, Colour skin);  // the width is the shoulder's

struct Hand {
    Point wrist;
    double angle, length;  // from the wrist to the finger tips
    Colour skin;
    double thumb = 1;     // on the right of that direction, or on its left for -1
    double spread = .12;  // of the fingers
};

Drawing openHand(const Hand& hand);
Drawing fist(const Hand& hand);  // closed around something that stands across it
Drawing pinch(const Hand& hand);  // what thumb and forefinger hold lies between their tips
std::vector<Line> fingers(const Hand& hand);  // the bones of an open hand's four fingers, from the knuckles to the tips

// An arm in its sleeve, and the fist that holds what goes through `grip`.
void holdingArm(Figure& figure, Point shoulder, Point elbow, Point grip, double width, Colour skin, const Paint& sleeve);

}  // namespace art
