// Parts that close over the game. Behind them the scene changes; then they open and are gone.
#pragma once

#include "client/widget/slot/parts.h"
#include "engine/motion/Steps.h"

#include <vector>

class Gate : public Node {
public:
    struct Part {
        Art art;
        Spot open, shut;     // the part's corner, on the stage
        double seconds = 0;  // until it is shut, once it has set out
        Ease ease = quadOut;
        double after = 0;  // seconds until it sets out
    };

    explicit Gate(std::vector<Part>);  // is shut at first

    void close(Done shut);
    void open(double seconds, Done gone, Ease = quadOut);  // all parts together

private:
    const std::vector<Part> parts;
    std::vector<Image*> pictures;
};
