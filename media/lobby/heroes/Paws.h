// The arms of animals that wear clothes like people.
#pragma once

#include "media/paint/Figure.h"

namespace art {

struct PawArm {
    Point shoulder, elbow, paw;
    double width;  // the arm's width at the shoulder
    Hue coat, sleeve;
    Colour cuff;
    double upright = 0;  // how far the thing that the paw holds leans to the right, in radians
    Matter weave = matter::cloth;
};
// Draws an arm whose paw closes over a thing. The thing must be drawn before.
void holdingArm(Figure& figure, const PawArm& arm);
void openArm(Figure& figure, const PawArm& arm);  // the paw greets, with its pads towards the player
void closedPaw(Figure& figure, Point at, double size, double upright, const Hue& coat);

// A front paw on which a sitting beast leans, with its toes towards the player.
void frontPaw(Figure& figure, Point at, double size, const Hue& coat);

}  // namespace art
