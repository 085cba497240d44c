/*
 * Lets other sources use the slot's wild settings without its screen.
 */
#pragma once

#include "records/slots/fiftyLines.h"

namespace slots::nellovar {

extern const FiftySpec features;

}  // namespace slots::nellovar
