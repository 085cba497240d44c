// Measures a tick of a slot that spins while all lines are shown, including its drawing.
#pragma once

#include "records/slots/SlotSpec.h"

#include <functional>

// `timeOf` measures one call of a function.
double slotTickTime(const slots::SlotSpec&, const std::function<double(const std::function<void()>&)>& timeOf);
