// The state of a slot's round: a paid spin, and everything that follows from it.
#pragma once

#include "client/widget/slot/DrawResult.h"
#include "engine/motion/Clock.h"

struct Round {
    Round(Scope& screen, std::function<bool()> stands)
        : scope(screen), stepScope(scope), clock(stepScope, std::move(stands)) {}

    void begin(Money stake, Money bet);  // starts a round, and ends everything that still runs from the last one
    // True while the result of a free game or of a repeated spin is shown.
    bool showsFollowUp() const { return shown != &draw; }

    Scope scope, stepScope;                  // `stepScope` runs the steps that are still to come
    Clock clock;                             // the steps' time; stands still while the player can't see them
    Money stake = 0, bet = 0;                // `stake`: on one line; `bet`: on all lines
    slots::DrawResult draw;                  // the paid draw, with its free games
    const slots::DrawResult* shown = &draw;  // the result on the reels: the paid draw, or one of those that follow it
    bool bonusOwed = false;                  // true while the bonus scene of the shown result is still to come

    bool winsGoToTotal = false;   // true if wins are added to a total, which is paid at the end
    Money total = 0;              // that total, including the first win
    bool inFree = false;          // true from the start of the first free game to the end of the last
    int awarded = 0, played = 0;  // the number of free games that were won, and of those that have begun
};
