// The slot's hero and his companion, who watch from the free corners of the table while the player doubles a win. They
// cheer when the player wins, and sink when the player loses.
#pragma once

#include "engine/display/Image.h"
#include "engine/motion/Clock.h"
#include "records/slots/DoubleUpSpec.h"

#include <vector>

class Spectators : public Node {
public:
    explicit Spectators(const slots::DoubleUpSpec&);

    void cheer();   // they jump up, and go on watching
    void grieve();  // they sink out of sight

private:
    struct Figure {
        Image* image;
        Area corner;
    };
    void show(double share, const TweenOptions&);  // `share`: the part of both figures that can be seen, from 0 to 1

    std::vector<Figure> figures;
};
