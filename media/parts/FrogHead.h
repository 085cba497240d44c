// Frogs' heads in space, wide and wet.
#pragma once

#include "media/parts/Eyeballs.h"

namespace art {

struct FrogHead {
    Joint joint;
    double size;  // half its width
    Colour skin, throat = 0xfff4a8, iris = 0xffa010;
    double puff = 0;  // of the cheeks
    double closed = 0, laugh = .5, slit = 1;
};
void frogHead(Sculpture& sculpture, const FrogHead& frog);

namespace finish {
constexpr Finish slime{.gloss = .7, .focus = 26, .fuzz = .25, .flesh = .4, .relief = .25, .width = 3, .length = 3};
}

}  // namespace art
