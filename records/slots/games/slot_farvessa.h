/*
 * Shares the one set of features of slot_farvessa with other code.
 */
#pragma once

#include "records/slots/fiftyLines.h"

namespace slots::farvessa {

extern const FiftySpec features;

}  // namespace slots::farvessa
