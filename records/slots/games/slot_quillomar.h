/*
 * Declares the settings of the wild reels that slot_quillomar.cpp defines.
 */
#pragma once

#include "records/slots/WildReelsSpec.h"

namespace slots::quillomar {

extern const WildReelsSpec wildReels;

}  // namespace slots::quillomar
