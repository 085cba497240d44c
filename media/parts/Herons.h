// Draws herons and egrets with raised wings and open beaks.
#pragma once

#include "media/parts/Horses.h"

namespace art {

struct Heron {
    Hue plumes, wing;
    Colour beak = 0xffb020, crest = 0xffffff;
    double lift = .8;  // how far the wings are raised, from 0 to 1
    double call = .5;  // how far the beak is open
};

void heron(Figure& figure, const Heron& look, const Placement& corner);  // on 150 x 134 units, looking to the right

}  // namespace art
