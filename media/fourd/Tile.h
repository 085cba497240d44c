/*
 * Declares the function that returns the look of the lottery's lobby tile.
 */
#pragma once

#include "media/lobby/tiles/GameTile.h"

namespace art {

TileLook lotteryTile();

}  // namespace art
