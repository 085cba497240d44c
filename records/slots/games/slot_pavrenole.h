/*
 * Declares the wild settings that slot_pavrenole.cpp defines, for use elsewhere.
 */
#pragma once

#include "records/slots/fiftyLines.h"

namespace slots::pavrenole {

extern const FiftySpec features;

}  // namespace slots::pavrenole
