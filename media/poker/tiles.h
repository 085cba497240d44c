// The lobby tiles of video poker.
#pragma once

#include "media/lobby/tiles/GameTile.h"

namespace art {

std::vector<GameLook> pokerTiles();

}  // namespace art
