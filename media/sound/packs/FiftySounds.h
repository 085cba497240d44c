// The sounds of a slot with fifty lines. The file of such a game needs to include only this.
#pragma once

#include "media/sound/packs/SlotSounds.h"

namespace sound {

// `wild` is heard whenever a reel turns wild, `tune` all through the free games.
void addFiftyLines(Packs& packs, std::string_view game, const World& world, const Recipe& wild, Clip (*tune)(), OwnSounds more = {});

Clip windGust(const World&);  // a gust that rises, whistles and dies down

}  // namespace sound
