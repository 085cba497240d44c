// Draws reels that a wild symbol covers from top to bottom.
#pragma once

#include "media/slots/SlotFeatures.h"
#include "records/slots/WildReelsSpec.h"

namespace art {

void addWildReels(Gallery& gallery, const SlotLook& look, const slots::WildReelsSpec& reels);

SlotFeatures onlyWildReels(const slots::WildReelsSpec& reels);  // for a game without further features

}  // namespace art
