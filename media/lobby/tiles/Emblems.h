// The emblem of a kind of game, on a field of 180 x 130.
#pragma once

#include "media/lobby/tiles/GameTile.h"

namespace lobby {

using namespace art;

void drawEmblem(Picture& p, Emblem emblem, C base, C accent);

}  // namespace lobby
