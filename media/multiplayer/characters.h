// Heads that tables and lobbies share, each on a figure of 184 x 184.
#pragma once

#include "media/tables/Croupier.h"

namespace art {

Croupier stoutLandlord();
void bullHead(Figure&);

struct Motley {
    Colour left, top, right, ruff;
};
void jesterHead(Figure&, Point middle, double size, const Motley&);  // anywhere; `size` is half the width of his face

using Motif = std::pair<const char*, void (*)(Figure&)>;  // a picture's name, and the function that draws it

Drawing portrait(std::function<void(Figure&)>, Point corner, double size);  // a head of that size, with its outline

// Takes away what the table hides of somebody who sits behind it.
void sitBehind(Figure&, const Shape& table);

}  // namespace art
