#pragma once

#include "media/paint/Shape.h"

namespace art::casino_groupbull_multiplayer {

void duel(cairo_t* c);  // a bull and a matador at the foot of the arena

}  // namespace art::casino_groupbull_multiplayer
