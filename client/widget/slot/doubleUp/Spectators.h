// The game's hero and companion, who watch a double-up from the free corners of the table. They cheer when the player
// wins, and sink when the player loses.
#pragma once

#include "engine/display/Image.h"
#include "engine/motion/Clock.h"
#include "records/slots/DoubleUpSpec.h"

#include <vector>

class Spectators : public Node {
public:
    explicit Spectators(const slots::DoubleUpSpec&);

    void cheer();   // they jump up, and look on again
    void grieve();  // they sink out of sight

private:
    struct Guest {
        Image* image;
        Area corner;
    };
    void show(double share, const TweenOptions&);  // `share`: how much of them is seen, from 0 to 1

    std::vector<Guest> guests;
};
