// The arms of beasts that dress like people.
#pragma once

#include "media/paint/Figure.h"

namespace art {

struct PawArm {
    Point shoulder, elbow, paw;
    double width;  // at the shoulder
    Hue coat, sleeve;
    Colour cuff;
    double upright = 0;  // the way of what it holds, as on a dial
    Matter weave = matter::cloth;
};
// Draw what it holds first: the paw closes over that.
void holdingArm(Figure& figure, const PawArm& arm);
void openArm(Figure& figure, const PawArm& arm);  // greets, its pads towards the player
void closedPaw(Figure& figure, Point at, double size, double upright, const Hue& coat);

// What a sitting beast stands on: toes towards the player.
void frontPaw(Figure& figure, Point at, double size, const Hue& coat);

}  // namespace art
