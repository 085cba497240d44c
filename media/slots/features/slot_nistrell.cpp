/*
 * Describes a single rule, on the scatter, whose number is the largest multiplier in the record's
 * list.
 */
#include "records/slots/games/slot_nistrell.h"

#include "media/slots/SlotFeatures.h"
#include "media/slots/words.h"

namespace art::features::slot_nistrell {

SlotFeatures describe() { return {.rules = {{slots::scatter, words::ruleOneMultiplier, std::ranges::max(slots::nistrell::multipliers)}}}; }

}  // namespace art::features::slot_nistrell
