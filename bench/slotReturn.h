// The share of their bets that a slot's players win back. If it is too small or too large, this also prints the numbers
// for the slot's record that would correct it.
#pragma once

#include "records/slots/SlotSpec.h"

double slotReturn(const slots::SlotSpec&);  // in per cent
