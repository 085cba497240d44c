// Pictures and rules for a mystery symbol. When free games are won, this symbol is drawn at random. If it then appears
// on enough reels to pay, it fills them. Each game draws the scenery of the announcement itself.
#pragma once

#include "media/slots/SlotFeatures.h"
#include "records/slots/MysterySpec.h"

namespace art {

constexpr int mysteryFrames = 8;  // pictures in a clip of the announcement

std::vector<SlotRule> mysteryRules();

// `won` and `drawn` are the names of the pictures with the announcement's two headlines.
void addMystery(Gallery& gallery, const SlotGame& game, const slots::MysterySpec& spec, std::string_view won, std::string_view drawn);

}  // namespace art
