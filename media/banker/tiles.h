// The lobby tiles of the games against the banker.
#pragma once

#include "media/lobby/tiles/GameTile.h"

namespace art {

std::vector<GameLook> bankerTiles();

}  // namespace art
