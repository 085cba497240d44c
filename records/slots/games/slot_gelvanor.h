#pragma once

#include "records/slots/WildReelsSpec.h"

namespace slots {

extern const WildReelsSpec slot_gelvanor_wildReels;

}  // namespace slots
