// The bonus stages. The player picks a ball, which decides the number of free games, and then shoots at the goal, which
// decides their multiplier. Places are counted from below the header.
#pragma once

#include "records/slots/RevealSpec.h"

namespace slots::ulvarine {

extern const RevealSpec balls, targets;  // the order of `targets`: low left, centre, right, then the high ones

// The six values that the covers of each stage hide. The player wins the first value in the server's list.
inline constexpr int games[] = {5, 6, 8, 10, 12, 15}, multipliers[] = {2, 2, 3, 3, 4, 5};
inline constexpr int moreGames = 5;  // how many further games three scatters win in a free game

inline constexpr Art ballTitle{"txt_ball", 560, 72}, shotTitle{"txt_shoot", 560, 72}, goalCry{"txt_goal", 440, 130},
    kickBall{"kickball", 76, 76}, keeper{"goalkeeper_", 400, 254}, resultBox{"resultBox", 520, 350},
    light{"light1_", 136, 100};

inline constexpr Name    figures = "slot_ulvarineTxt";
inline constexpr Spot    resultAt{220, 110};
inline constexpr Caption wonGames{.at = {503 - 80, 248, 160, 70}, .size = {30}, .side = Side::Centre, .font = figures},
    wonMultiplier{.at = {465 - 80, 295, 160, 70}, .size = {30}, .side = Side::Centre, .font = figures};

inline constexpr Name resultSound = "slot_ulvarine_bonuswin", buttonSound = "slot_ulvarine_startSpin";

}  // namespace slots::ulvarine
