// Draws swimming fish. The pictures of a clip blend into each other, and the body bends.
#pragma once

#include "engine/display/Node.h"

#include <string_view>

namespace multiplayer::fishing {

// Draws a picture around `middle`. `facing` stretches the picture sideways; below 0, it also mirrors the picture.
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
    // `strokes`: how often the tail has swung so far. The clip plays through once for each stroke.
    void draw(Canvas&, int kind, double strokes, const Look&) const;

private:
    struct Clip {
        std::vector<Texture> pictures;
        double bend, waves;
    };
    std::vector<Clip> clips;  // by kind
};

}  // namespace multiplayer::fishing
