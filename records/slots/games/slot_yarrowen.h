#pragma once

#include "records/slots/chained.h"

namespace slots {

extern const RevealSpec slot_yarrowen_bonusGame;

namespace yarrowen {

inline constexpr LinePace pace{.afterWin = 0.2, .first = 0.6, .later = 1};
inline constexpr Art      ready{"yarrowen_bonus", 652, 430};  // announces the stage
inline constexpr Name     music = "slot_yarrowen_bgm";

}  // namespace yarrowen
}  // namespace slots
