#pragma once

#include "records/slots/WildReelsSpec.h"

namespace slots {

extern const WildReelsSpec slot_quillomar_wildReels;

}  // namespace slots
