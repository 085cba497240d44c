// The base class of the animations that reveal a round's result at a betting table: a wheel, dice or cards. Some of
// them also move other parts of the table.
#pragma once

#include "client/widget/casino/BetAreas.h"
#include "client/widget/casino/BottomBar.h"
#include "client/widget/casino/DrawResult.h"
#include "client/widget/casino/History.h"
#include "client/widget/casino/RoundDisplay.h"
#include "engine/motion/Steps.h"

namespace tables {

class Show {
public:
    virtual ~Show() = default;

    virtual void beginRound(Done done) { done(); }  // called before the bets of each round
    virtual void reveal(const DrawResult&, Done) = 0;
    virtual void endRound(Done done) { done(); }  // called after the settlement
    // Called after a failed draw, instead of `reveal`, `endRound` and the next round's `beginRound`.
    virtual void refused(Done done) { done(); }

    // `follow` is called at each step of the settlement, so that the animation can add something. `lengthOf` returns
    // the seconds by which that makes the step longer.
    virtual void follow(StepAct, const DrawResult&) {}
    virtual double lengthOf(StepAct, const DrawResult&) const { return 0; }
};

// The layers in which a `Show` may put its parts, and the parts of the table that it may move. The table's record
// defines the order of the layers.
struct ShowPlace {
    const TableSpec& table;
    const Setup& setup;
    Node &front, &marks, &extraButtons;
    BetAreas& areas;
    History& history;
    BottomBar& bar;
    RoundDisplay* display;  // only at a shared table
};

}  // namespace tables
