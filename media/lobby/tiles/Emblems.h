// The emblem of a kind of game, on a field of 180 x 130.
#pragma once

#include "media/lobby/tiles/GameTile.h"

namespace art {

void drawEmblem(Figure& p, Emblem emblem, Colour base, Colour accent);

}  // namespace art
