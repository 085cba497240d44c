/*
 * Declares gelvanor's wild reel settings, so that other files can read them.
 */
#pragma once

#include "records/slots/WildReelsSpec.h"

namespace slots::gelvanor {

extern const WildReelsSpec wildReels;

}  // namespace slots::gelvanor
