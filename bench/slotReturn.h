// What the players of a slot get back. Where that is off, it also tells the record's numbers that would mend it.
#pragma once

#include "records/slots/SlotSpec.h"

double slotReturn(const slots::SlotSpec&);  // per cent of their bets
