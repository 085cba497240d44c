// Feathers in space, for birds of every kind.
#pragma once

#include "media/sculpt/Sculpture.h"

namespace art {

// Small feathers over each other, `size` wide, on all that follows from the front; `edge` is the colour between them.
void plumage(Mass& bird, double size, Colour edge, std::function<bool(Vec place)> covers = {});

// A wing that is spread, its feathers in rows of these colours: the longest first, the cover last.
struct Pinions {
    Vec shoulder;
    double side;          // 1 to the right, -1 to the left
    double length;
    std::vector<Colour> rows;
    double from = -.1, to = 1.35;  // angles of the last feather and the first one, upwards from the horizon
    int count = 8;
    Finish plumes = finish::feather;
};
void pinions(Sculpture& sculpture, const Joint& joint, const Pinions& wing);

}  // namespace art
