// The share of their bets that a slot's players win back. If it is too small or too large, this also prints the numbers
// that would correct it in the slot's record.
#pragma once

#include "records/slots/SlotSpec.h"

double slotReturn(const slots::SlotSpec&);  // in per cent
