// What yarrowen, zorvandel and pastrevo have alike: one step of a round leads to the next, and free games end in a
// panel that waits for the player.
#pragma once

#include "records/slots/RevealSpec.h"
#include "records/slots/usual.h"

namespace slots {

// Seconds, where each won line is shown once and doesn't blink.
struct LinePace {
    double afterWin;      // before the first pass, if anything is paid
    double first, later;  // for each line, in the first pass and after it
};

inline constexpr CountRule intoFreeBar{.percent = 5, .from = 200, .small = 8};

// Small wins are counted in steps of `small`.
SlotSpec chainedSlot(Name id, Money small);

constexpr Art chainedButton(Name key, int width, int height) { return {key, width, height, "_active"}; }

// Slides in over the meters.
FreeBar spinsLeftBar(Area games, Area win, unsigned colour);

// Three picks, and that panel's button.
RevealSpec chainedStage(Name font, std::vector<Cover>, std::vector<PrizeKind>);

}  // namespace slots
