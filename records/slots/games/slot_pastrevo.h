#pragma once

#include "records/slots/chained.h"

namespace slots::pastrevo {

extern const RevealSpec bonusGame;

inline constexpr LinePace pace{.afterWin = 0.6, .first = 0.6, .later = 2};
inline constexpr Name     music[] = {"slot_pastrevo_bgm", "slot_pastrevo_environment_bgm"};
inline constexpr Name     stopSound = "slot_pastrevo_stopRoll";

// The sounds of symbols. While the reels rest, each won line that is shown plays the sound of its symbol. The wild's
// sound is played only if none of the other three symbols lies on the line.
inline constexpr std::pair<Name, Name> calls[] = {{wild, "slot_pastrevo_icon_wild"},
                                                  {"A", "slot_pastrevo_icon_forest"},
                                                  {"B", "slot_pastrevo_icon_camel"},
                                                  {"C", "slot_pastrevo_icon_robber"}};

}  // namespace slots::pastrevo
