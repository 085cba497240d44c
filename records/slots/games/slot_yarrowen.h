/*
 * Lets other code reach the bonus stage and share the slot's line pace, announcement picture and
 * music name.
 */
#pragma once

#include "records/slots/chained.h"

namespace slots::yarrowen {

extern const RevealSpec bonusGame;

inline constexpr LinePace pace{.afterWin = 0.2, .first = 0.6, .later = 1};
inline constexpr Art      ready{"yarrowen_bonus", 652, 430};  // announces the bonus stage
inline constexpr Name     music = "slot_yarrowen_bgm";

}  // namespace slots::yarrowen
