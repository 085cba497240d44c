// Draws fish as they swim: their clips, softened from picture to picture, on bodies that bend.
#pragma once

#include "engine/display/Node.h"

#include <string_view>

namespace multiplayer::fishing {

// Around a middle; `facing` stretches it sideways, and mirrors it below 0.
void drawAt(Canvas&, const Texture&, Size, Point middle, Direction = {}, double facing = 1, double alpha = 1,
            Blend = Blend::cover);

class FishClips {
public:
    FishClips();

    struct Look {
        Point at;
        Direction tilt;
        double facing = 1, scale = 1, alpha = 1;
        double glow = 0;  // light on the fish
    };
    // A clip plays through once for each stroke of the tail.
    void draw(Canvas&, int kind, double strokes, const Look&) const;

private:
    struct Clip {
        std::vector<Texture> pictures;
        double bend, waves;
    };
    std::vector<Clip> clips;  // by kind
};

}  // namespace multiplayer::fishing
