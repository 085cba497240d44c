#pragma once

#include "records/slots/MysterySpec.h"

namespace slots {

extern const MysterySpec slot_jorrelin_bonusGame;

}  // namespace slots
