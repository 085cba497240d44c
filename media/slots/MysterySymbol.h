// Pictures and rules for a mystery symbol: free games begin with the choice of this symbol, which then fills whole
// reels. This file has what most games share. Each game draws the scenery of the announcement itself.
#pragma once

#include "media/slots/SlotFeatures.h"
#include "records/slots/MysterySpec.h"

namespace art {

constexpr int mysteryFrames = 8;  // pictures in a clip of the announcement

std::vector<SlotRule> mysteryRules();

// `won` and `drawn` are the names of the pictures with the announcement's two headlines.
void addMystery(Gallery& gallery, const SlotGame& game, const slots::MysterySpec& spec, std::string_view won, std::string_view drawn);

}  // namespace art
