/*
 * Gives other source files access to one shared, read-only mystery record.
 */
#pragma once

#include "records/slots/MysterySpec.h"

namespace slots::amberquist {

extern const MysterySpec mystery;

}  // namespace slots::amberquist
