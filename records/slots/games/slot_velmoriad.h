/*
 * Names the sound that slot_velmoriad.cpp adds to its assets.
 */
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots::velmoriad {

inline constexpr Name stopSound = "slot_velmoriad_StopSpin";

}  // namespace slots::velmoriad
