#pragma once

#include "records/slots/RevealSpec.h"

namespace slots {

extern const RevealSpec slot_istrevan_BonusGame;
inline constexpr Name   istrevanMusic = "slot_istrevan_normalbgMusic", istrevanFreeMusic = "slot_istrevan_freeSpinbgMusic",
                      istrevanBonusMusic = "slot_istrevan_bonusbgMusic";

}  // namespace slots
