// Characters that several games or lobbies share. `stoutLandlord` and `bullHead` are made for 184 x 184 units.
#pragma once

#include "media/tables/TablePerson.h"

namespace art {

TablePerson stoutLandlord();
void bullHead(Figure&);

struct Motley {
    Colour left, top, right, ruff;
};
// `middle` may lie anywhere. `size` is half the width of the face.
void jesterHead(Figure&, Point middle, double size, const Motley&);

using Motif = std::pair<const char*, void (*)(Figure&)>;  // a picture's name, and the function that draws it

// Draws a head with its outline, `size` wide.
Drawing portrait(std::function<void(Figure&)>, Point corner, double size);

// Removes the part of a seated person that the table hides.
void sitBehind(Figure&, const Shape& table);

}  // namespace art
