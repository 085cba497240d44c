/*
 * Shares the one set of features of slot_esquavar with other code.
 */
#pragma once

#include "records/slots/fiftyLines.h"

namespace slots::esquavar {

extern const FiftySpec features;

}  // namespace slots::esquavar
