// How much of their bets players get back, in per cent, over a million draws; jackpots give back another 1.2.
#pragma once

#include "records/slots/SlotSpec.h"

double slotReturn(const slots::SlotSpec& spec);
