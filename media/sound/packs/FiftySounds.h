// The sounds of a slot with fifty lines. Its file includes only this.
#pragma once

#include "media/sound/packs/SlotSounds.h"

namespace sound {

// `wild` is heard whenever a reel turns wild, `tune` all through the free games.
void addFiftyLines(Packs& packs, std::string_view game, const World& world, const Recipe& wild, Clip (*tune)(), OwnSounds more = {});

Clip windGust(const World&);  // it rises, whistles and dies down

}  // namespace sound
