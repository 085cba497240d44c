// The coin of a double-up.
#pragma once

#include "media/sound/packs/SlotSounds.h"

namespace sound {

Clip coinTossed(const World&);  // flicked, ringing through its second in the air, caught

}  // namespace sound
