// The lobby's tiles of all slots: `GameLook tile()` in the Tile.cpp of each game's folder.
#pragma once

#include "media/lobby/tiles/GameTile.h"

namespace art {

const std::vector<GameLook>& slotTiles();

}  // namespace art
