// The box in which free games end with a multiplier.
#pragma once

#include "media/slots/Machine.h"
#include "records/slots/EndAmountSpec.h"

namespace art {

void addEndAmount(Gallery& gallery, const SlotGame& game, const slots::EndAmountSpec& end);

}  // namespace art
