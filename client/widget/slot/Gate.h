// A gate of several moving parts that closes over the game. While the gate is shut, the scene behind can be changed.
// Then the gate opens and disappears.
#pragma once

#include "client/widget/slot/parts.h"
#include "engine/motion/Steps.h"

#include <vector>

class Gate : public Node {
public:
    struct Part {
        Art art;
        Spot open, shut;     // the upper left corner of the part on the stage, while the gate is open or shut
        double seconds = 0;  // how long the part moves
        Ease ease = quadOut;
        double after = 0;  // how many seconds later than the first parts it starts
    };

    explicit Gate(std::vector<Part>);  // the gate is shut at first

    void close(Done shut);
    void open(double seconds, Done gone, Ease = quadOut);  // opens the gate, with all parts moving together

private:
    const std::vector<Part> parts;
    std::vector<Image*> pictures;
};
