// The usual pictures and words of a mystery symbol. The scenery of its announcement is each game's own.
#pragma once

#include "media/slots/SlotFeatures.h"
#include "records/slots/MysterySpec.h"

namespace art {

constexpr int mysteryFrames = 8;  // pictures of a clip that opens the announcement

std::vector<SlotRule> mysteryRules();

// `won` and `drawn` are the names of the pictures with the announcement's two headlines.
void addMystery(Gallery& gallery, const SlotGame& game, const slots::MysterySpec& spec, std::string_view won, std::string_view drawn);

}  // namespace art
