/*
 * Declares islavent's wild and whirlwind settings, so that other files can read them.
 */
#pragma once

#include "records/slots/fiftyLines.h"

namespace slots::islavent {

extern const FiftySpec features;

}  // namespace slots::islavent
