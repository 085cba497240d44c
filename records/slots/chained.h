// Parts that the games yarrowen, zorvandel and pastrevo share. Their free games end with a panel that waits until the
// player touches its button.
#pragma once

#include "records/slots/RevealSpec.h"
#include "records/slots/usual.h"

namespace slots {

// Times in seconds for games that show each won line once, without blinking.
struct LinePace {
    double afterWin;      // before lines are shown for the first time, if the win has an amount
    double first, later;  // for how long each line is shown, the first time and later
};

inline constexpr CountRule intoFreeBar{.percent = 5, .from = 200, .small = 8};

// `small` is the size of the steps in which small wins are counted.
SlotSpec chainedSlot(Name id, Money small);

constexpr Art chainedButton(Name key, int width, int height) { return {key, width, height, "_active"}; }

// A bar that covers the meters when it slides in.
FreeBar spinsLeftBar(Area games, Area win, unsigned colour);

// A bonus stage with three picks. Its button is that of the panel after free games.
RevealSpec chainedStage(Name font, std::vector<Cover>, std::vector<PrizeKind>);

}  // namespace slots
