// The coin of a double-up.
#pragma once

#include "media/sound/packs/SlotSounds.h"

namespace sound {

Clip coinTossed(const World&);  // the coin is flicked, rings for a second in the air, and is caught

}  // namespace sound
