// What makes beasts laugh with the player.
#pragma once

#include "media/parts/Shades.h"
#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"

namespace art {

struct MerryEye {
    Point at;
    double size;        // half its height
    Colour iris, lid;
    Point gaze = {};    // as shares of its size
    double hooded = .2;  // how far the lid comes down; 1 is a laughing bow
    double lean = 0;     // of the lid, downwards to the right
};
void merryEye(Figure& figure, const MerryEye& eye);

// An open mouth below that lip.
struct Laugh {
    Line lip;
    double depth;
    double teeth = .2;   // as a share of the depth
    bool fangs = false;
    Colour tongue = 0xff6a80;
};
void laugh(Figure& figure, const Laugh& mouth);

}  // namespace art
