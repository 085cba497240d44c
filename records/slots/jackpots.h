// Says which jackpots a slot pays.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

bool paysJackpot(const SlotSpec&, Role meter);

}  // namespace slots
