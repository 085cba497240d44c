// Gold coins with a star, flat or at any angle.
#pragma once

#include "media/paint/Figure.h"

namespace art {

void coin(cairo_t* c, Point centre, double radius);

struct CoinPose {
    double tilt;         // 0 faces the player, pi / 2 shows the edge
    double towards = 0;  // the direction in which it leans
    double spin = 0;     // of the star on its face
};

void starCoin(cairo_t* c, Point centre, double radius, CoinPose pose);

void coinHeaps(cairo_t* c, const Area& floor);  // at both of its ends

// One frame of a coin that turns about its upright axis.
void turningCoin(cairo_t* c, int frame, int frames, Size size);

}  // namespace art
