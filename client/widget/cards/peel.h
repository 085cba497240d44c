// Calculates what is visible of a card while a finger pushes its back up.
#pragma once

#include "client/widget/cards/Fold.h"

// How the card is turned; whatever points down is peeled: its lower edge, a corner, or its right edge.
enum class Orientation { none, diagonal, horizontal };

struct Peel {
    Crop back, face;
    Point faceAt;         // the middle of the face, from the card's
    Rect cover;           // hides the rank, as a thumb would; from the face's upper left corner
    bool folded = false;  // the face lies on the back, a quarter turn to the left
    double cutOff = 0;    // how much of the corner that points down isn't drawn
    bool opens = false;   // whether the card opens if the finger lets go now
    Bend bend = {};
};

// The distance is in units of the stage, however large the card is shown.
Peel peel(Orientation, double distance, Size card);
