#pragma once

#include "media/paint/Shape.h"

namespace art::casino_groupbull_multiplayer {

void duel(cairo_t* c);  // between a bull and whoever waves the cape, at the foot of the arena

}  // namespace art::casino_groupbull_multiplayer
