// Dragons of the air, long as a river.
#pragma once

#include "media/paint/Figure.h"

namespace art {

struct SkyDragon {
    Hue hide;
    Colour flame = 0xe8381c, tip = 0xffd45c;  // of comb and tufts
    Colour belly = 0xffe8a8;
    double closed = 0;  // his eyes
    bool legs = true;
};

// His body follows `spine` from the neck to the tail; what lies nearer to the head covers the rest. At size 1 the head is
// that of `dragonHead`; at 0 there is none.
void skyDragon(Figure& figure, const SkyDragon& look, const Line& spine, double thick, double headSize);

}  // namespace art
