// The shade that makes a peeled card round: dark where its flap bends away, and soft above the flap's edge. The fold
// always lies level, whichever way the card is turned.
#pragma once

#include "engine/display/Image.h"

struct Bend {
    double x = 0, y = 0;           // the fold's middle, seen from the card's middle
    double width = 0, height = 0;  // of the flap above it; without a height the card is flat
    bool pointed = false;          // the flap is a corner
};

class Fold : public Node {
public:
    Fold();

    void show(const Bend&);

private:
    std::vector<Quad*> strips;
};
