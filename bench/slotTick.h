// What a tick of a spinning slot with all lines shown takes, drawing included.
#pragma once

#include "records/slots/SlotSpec.h"

#include <functional>

// `timeOf` measures one call of what it is given.
double slotTickTime(const slots::SlotSpec&, const std::function<double(const std::function<void()>&)>& timeOf);
