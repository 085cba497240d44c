// Draws swimming fish. The pictures of each fish fade into each other, and its body bends.
#pragma once

#include "engine/display/Node.h"

#include <string_view>

namespace multiplayer::fishing {

// Draws a picture around `middle`. `facing` is a factor for the width; below 0, it also mirrors the picture.
void drawAt(Canvas&, const Texture&, Size, Point middle, Direction = {}, double facing = 1, double alpha = 1,
            Blend = Blend::cover);

class FishClips {
public:
    FishClips();

    struct Look {
        Point at;
        Direction tilt;
        double facing = 1, scale = 1, alpha = 1;
        double glow = 0;  // how much light falls on the fish
    };
    // `strokes`: how often the tail has swung so far. All pictures of the fish are shown once during a stroke.
    void draw(Canvas&, int kind, double strokes, const Look&) const;

private:
    struct Clip {
        std::vector<Texture> pictures;
        double bend, waves;
    };
    std::vector<Clip> clips;  // one for each kind of fish
};

}  // namespace multiplayer::fishing
