// The shadow that makes a peeled card look round: dark where the flap bends, and soft above the edge of the flap. The
// fold is always horizontal, however the card is turned.
#pragma once

#include "engine/display/Image.h"

struct Bend {
    double x = 0, y = 0;           // the middle of the fold, relative to the middle of the card
    double width = 0, height = 0;  // the size of the flap above the fold; with a height of 0 the card is flat
    bool pointed = false;          // true: the flap is a corner
};

class PeelShadow : public Node {
public:
    PeelShadow();

    void show(const Bend&);

private:
    std::vector<Quad*> strips;
};
