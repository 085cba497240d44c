// Draws flying dragons with long bodies like snakes.
#pragma once

#include "media/paint/Figure.h"

namespace art {

struct SkyDragon {
    Hue hide;
    Colour flame = 0xe8381c, tip = 0xffd45c;  // colours of comb and tufts
    Colour belly = 0xffe8a8;
    double closed = 0;  // how far the eyes are closed
    bool legs = true;
};

// The body follows `spine` from the neck to the tail; parts nearer to the head cover the others. At `headSize` 1 the
// head is as large as `dragonHead`; at 0 there is no head.
void skyDragon(Figure& figure, const SkyDragon& look, const Line& spine, double thick, double headSize);

}  // namespace art
