// The lobby's tile of the shared roulette, which is drawn with its table.
#pragma once

#include "media/lobby/tiles/GameTile.h"

namespace art::roulette_36_syncres {

GameLook tile();

}  // namespace art::roulette_36_syncres
