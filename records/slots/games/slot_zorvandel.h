#pragma once

#include "records/slots/chained.h"

namespace slots::zorvandel {

extern const RevealSpec bonusGame;

inline constexpr Name    winsBets = "bet";                 // the prize of the second pick: a multiple of the whole bet
// The multiples by the prize's rank, beginning with rank 1.
inline constexpr int     betsByRank[] = {100, 50, 25, 10, 5};
inline constexpr Art     openedBox{"toolbox_opened", 198, 180};
inline constexpr ClipArt prompt{"choose_", Media::Game, 3_fps, {190, 120}};
inline constexpr Name    pickSound = "slot_zorvandel_bonusgame_pick", triggerSound = "slot_zorvandel_freegame_trigger";

}  // namespace slots::zorvandel
