#pragma once

#include "media/lobby/tiles/GameTile.h"
#include "media/sculpt/Sculpture.h"

namespace art {

GameLook lotteryTile();

void numberBall(Sculpture& sculpture, Vec at, double radius, Colour colour, const std::string& number, double lean = 0);

}  // namespace art
