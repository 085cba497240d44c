// She stands beside a list of games: in a sequinned gown, with a fan. What lies to the left of her is off the stage.
#pragma once

#include "media/lobby/BrandLook.h"

namespace art {

void hostess(cairo_t* c, const BrandLook& brand, Size size);

}  // namespace art
