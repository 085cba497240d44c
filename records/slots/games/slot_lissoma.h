#pragma once

#include "records/slots/WildReelsSpec.h"

namespace slots {

extern const WildReelsSpec slot_lissoma_wildReels;

}  // namespace slots
