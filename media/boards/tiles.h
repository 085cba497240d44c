// The lobby tiles of the running lights and races.
#pragma once

#include "media/lobby/tiles/GameTile.h"

namespace art {

std::vector<GameLook> boardTiles();

}  // namespace art
