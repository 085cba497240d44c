/*
 * Contributes one wild rule and no pictures of its own.
 */
#include "media/slots/SlotFeatures.h"
#include "media/slots/words.h"

namespace art::features::slot_mervalot {

SlotFeatures describe() { return {.rules = {{slots::wild, words::ruleMoreWilds}}}; }

}  // namespace art::features::slot_mervalot
