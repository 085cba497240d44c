/*
 * Lets other sources use the slot's wild settings without its screen.
 */
#pragma once

#include "records/slots/fiftyLines.h"

namespace slots::norvessa {

extern const FiftySpec features;

}  // namespace slots::norvessa
