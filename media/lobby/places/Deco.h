// Parts of a room in art deco: black stone with gold inlay, in steps and fans.
#pragma once

#include "media/paint/Figure.h"

namespace art::deco {

constexpr double floorLine = 470;  // the height at which a room's walls end

void portal(Figure& figure);  // a portal in the middle of the wall, with a sun in it

}  // namespace art::deco
