// A gate that closes over the game, made of moving parts. While the gate is shut, the scene behind can be changed. Then
// the gate opens and disappears.
#pragma once

#include "client/widget/slot/parts.h"
#include "engine/motion/Steps.h"

#include <vector>

class Gate : public Node {
public:
    struct Part {
        Art art;
        Spot open, shut;     // the part's corner, on the stage
        double seconds = 0;  // for which the part moves
        Ease ease = quadOut;
        double after = 0;  // seconds until the part starts to move
    };

    explicit Gate(std::vector<Part>);  // the gate is shut at first

    void close(Done shut);
    void open(double seconds, Done gone, Ease = quadOut);  // all parts together

private:
    const std::vector<Part> parts;
    std::vector<Image*> pictures;
};
