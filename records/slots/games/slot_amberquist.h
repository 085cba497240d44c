#pragma once

#include "records/slots/MysterySpec.h"

namespace slots {

extern const MysterySpec slot_amberquist_bonusGame;

}  // namespace slots
