// Calculates which parts of a card are visible while a finger pushes its back up.
#pragma once

#include "client/widget/cards/PeelShadow.h"

// How the card is turned. The player peels the part that points down: the lower edge, a corner, or the right edge.
enum class Orientation { none, diagonal, horizontal };

struct Peel {
    Crop back, face;
    Point faceAt;  // the middle of the face, relative to the middle of the card
    Rect cover;    // the part of the face that stays hidden, as if by a thumb, so that the rank can't be read yet
    bool folded = false;  // true: the face lies on the back, turned to the left by 90 degrees
    double cutOff = 0;    // how much of the corner that points down isn't drawn
    bool opens = false;   // whether the card opens if the finger lets go now
    Bend bend = {};
};

// `distance`: how far the finger has moved, in units of the stage, even if the card is drawn larger or smaller.
Peel peel(Orientation, double distance, Size card);
