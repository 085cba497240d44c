#pragma once

#include "records/slots/RevealSpec.h"

namespace slots {

extern const RevealSpec slot_solvettaBonus;

inline constexpr int solvettaMultipliers[] = {1, 2, 2, 2, 3, 3, 5};  // one is drawn for each free game

}  // namespace slots
