/*
 * Lets other sources read the wild features with which `slot_kolvennaScreen` is built.
 */
#pragma once

#include "records/slots/fiftyLines.h"

namespace slots::kolvenna {

extern const FiftySpec features;

}  // namespace slots::kolvenna
