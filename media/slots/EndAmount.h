// Draws the box that shows the multiplier with which free games can end.
#pragma once

#include "media/slots/Machine.h"
#include "records/slots/EndAmountSpec.h"

namespace art {

void addEndAmount(Gallery& gallery, const SlotGame& game, const slots::EndAmountSpec& end);

}  // namespace art
