/*
 * Lets other sources read the wild features with which `slot_jastrevinScreen` is built.
 */
#pragma once

#include "records/slots/fiftyLines.h"

namespace slots::jastrevin {

extern const FiftySpec features;

}  // namespace slots::jastrevin
