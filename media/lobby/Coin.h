// Star coins at any angle.
#pragma once

#include "media/paint/Studio.h"

namespace lobby {

using namespace art;

struct CoinPose {
    double tilt;        // 0 faces the player, PI / 2 shows the edge
    double towards = 0; // the way it leans
    double spin = 0;    // of the star on its face
};

void starCoin(cairo_t* c, P at, double radius, CoinPose pose);

// One frame of a coin that turns about its upright axis.
Layer turningCoin(int frame, int frames, Size size = {64, 64});

}  // namespace lobby
