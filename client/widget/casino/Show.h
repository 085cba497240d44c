// What reveals a table's result: a wheel, dice, cards. Some shows also move other parts of the table.
#pragma once

#include "client/widget/casino/BetAreas.h"
#include "client/widget/casino/BottomBar.h"
#include "client/widget/casino/History.h"
#include "client/widget/casino/Outcome.h"
#include "client/widget/casino/RoundDisplay.h"
#include "engine/motion/Steps.h"

namespace tables {

class Show {
public:
    virtual ~Show() = default;

    virtual void open(Done done) { done(); }  // before the bets of each round
    virtual void reveal(const Outcome&, Done) = 0;
    virtual void close(Done done) { done(); }    // after the settlement
    virtual void refused(Done done) { done(); }  // in place of the other three, between a failed draw and the next bets

    // What the game adds to a step of the settlement, and how many seconds longer the step lasts for it.
    virtual void follow(Act, const Outcome&) {}
    virtual double lengthOf(Act, const Outcome&) const { return 0; }
};

// Where a show may put its parts, and what it may move. The table's record says how these layers lie.
struct ShowPlace {
    const TableSpec& table;
    const Opening& opening;
    Node &front, &marks, &switches;
    BetAreas& areas;
    History& history;
    BottomBar& bar;
    RoundDisplay* display;  // only at a shared table
};

}  // namespace tables
