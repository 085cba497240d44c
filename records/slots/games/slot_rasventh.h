/*
 * Shares the settings of the wilds from which the game's screen is built.
 */
#pragma once

#include "records/slots/fiftyLines.h"

namespace slots::rasventh {

extern const FiftySpec features;

}  // namespace slots::rasventh
