// The sounds of the coin that is tossed in some double-ups.
#pragma once

#include "media/sound/packs/SlotSounds.h"

namespace sound {

Clip coinTossed(const World&);  // the coin is flicked, rings for a second in the air, and is caught

}  // namespace sound
