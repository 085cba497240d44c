// Black stone and gold inlay, in steps and fans.
#pragma once

#include "media/paint/Figure.h"

namespace art::deco {

constexpr double floorLine = 470;  // where its walls end

void portal(Figure& figure);  // in the stage's middle, with a sun in it

}  // namespace art::deco
