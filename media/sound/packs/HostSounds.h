// What is heard at every table on the game server, in the voice of a world.
#pragma once

#include "media/sound/packs/Sheet.h"
#include "media/sound/recipes/World.h"

namespace sound {

void addHost(Packs&, const char* game, const World&, Sheet own = {});  // its own come first

}  // namespace sound
