#pragma once

#include "media/lobby/tiles/GameTile.h"

namespace art {

GameLook lotteryTile();

}  // namespace art
