/*
 * Lets other sources use the features that slot_undravel.cpp defines.
 */
#pragma once

#include "records/slots/fiftyLines.h"

namespace slots::undravel {

extern const FiftySpec features;

}  // namespace slots::undravel
