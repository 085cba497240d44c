// Crowns for modelled heads.
#pragma once

#include "media/sculpt/Sculpture.h"

namespace art {

struct Crown {
    Joint brim;             // the middle of its lower edge; it stands up from there
    double radius, height;  // in units
    Colour jewel = 0xf02050, pearl = 0xfff4f0;
    int points = 8;
};
void crown(Sculpture& sculpture, const Crown& crown);

}  // namespace art
