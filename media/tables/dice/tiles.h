// The lobby's tiles of the dice tables.
#pragma once

#include "media/lobby/tiles/GameTile.h"

namespace art {

std::vector<GameLook> diceTiles();

}  // namespace art
