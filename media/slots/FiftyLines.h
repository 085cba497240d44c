// The pictures and rules that games with fifty lines add to their packs.
#pragma once

#include "media/slots/SlotFeatures.h"
#include "records/slots/fiftyLines.h"

namespace art {

SlotFeatures fiftyLineFeatures(const slots::FiftySpec& wilds);

}  // namespace art
