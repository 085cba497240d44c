// The sounds of every table on the game server, played by the instruments of a world.
#pragma once

#include "media/sound/packs/SoundList.h"
#include "media/sound/recipes/World.h"

namespace sound {

void addMultiplayer(Packs&, const char* game, const World&, SoundList own = {});  // sounds in `own` replace the usual ones

}  // namespace sound
