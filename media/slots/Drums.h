// What the reels of each game are made of, where that isn't glass.
#pragma once

#include "media/slots/SlotLook.h"

namespace art {

// Evenly lit, to be shaded as a drum; empty for glass.
Drawing drumOf(const SlotLook& look, const Area& reel, Colour own);

}  // namespace art
