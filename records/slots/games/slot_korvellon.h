#pragma once

#include "records/slots/MysterySpec.h"

namespace slots {

extern const MysterySpec slot_korvellon_bonusGame;

}  // namespace slots
