/*
 * Lets other source files use the rule for wild reels.
 */
#pragma once

#include "records/slots/WildReelsSpec.h"

namespace slots::lissoma {

extern const WildReelsSpec wildReels;

}  // namespace slots::lissoma
