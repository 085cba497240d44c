// Draws gold coins with a star, seen flat or at any angle.
#pragma once

#include "media/paint/Figure.h"

namespace art {

void coin(cairo_t* c, Point centre, double radius);

struct CoinPose {
    double tilt;         // 0: the coin faces the player; pi / 2: it shows its edge
    double towards = 0;  // the direction in which the coin leans
    double spin = 0;     // how far the star on the face is turned
};

void starCoin(cairo_t* c, Point centre, double radius, CoinPose pose);

void coinHeaps(cairo_t* c, const Area& floor);  // heaps of coins at both ends of the floor

// One frame of a coin that turns about its vertical axis.
void turningCoin(cairo_t* c, int frame, int frames, Size size);

}  // namespace art
