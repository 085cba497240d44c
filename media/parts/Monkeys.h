// Monkeys in space, up to every mischief.
#pragma once

#include "media/parts/BeastHead.h"

namespace art {

struct MonkeyHead {
    Joint joint;
    double size;  // half its width, in units
    Colour fur, bare;
    double closed = 0;
};
void monkeyHead(Sculpture& sculpture, const MonkeyHead& monkey);

}  // namespace art
