// The parts of a slot's screen that its effects and features may use, so that they don't depend on the class of the
// screen.
#pragma once

#include "client/widget/slot/ControlBar.h"
#include "client/widget/slot/MoneyCounter.h"
#include "client/widget/slot/WinShow.h"

struct Playfield {
    const slots::SlotSpec& spec;
    Node& screen;  // nodes that are added here lie above the game
    Round& round;
    ReelBoard& reels;
    LineBoard& lines;
    WinFrames& frames;
    WinShow& wins;
    ControlBar& bar;
    SlotCues& cues;
    MoneyCounter& moneyCounter;
    std::function<void(Scope& waiting, double seconds, Fn act)> whenWatched;  // `AllGame::whenWatched`
};
