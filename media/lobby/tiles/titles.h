// A lobby names the games by their own titles in every language but Chinese.
#pragma once

#include "media/lobby/tiles/GameTile.h"

namespace art {

GameLook titledIn(std::string_view language, GameLook);

}  // namespace art
