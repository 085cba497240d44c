// Chips upon each other, the value of the smallest on top. Its anchor is the upper left corner of the lowest.
#pragma once

#include "engine/display/Node.h"
#include "engine/motion/Clock.h"
#include "records/tables/TableSpec.h"

namespace tables {

class ChipStack : public Node {
public:
    ChipStack(const ChipStyle&, const std::vector<Money>& stakes, Spot anchor);

    // At its anchor; both end a flight.
    void show(Money amount);
    void clear();

    void drop();             // the topmost chip falls onto the others
    void lift(bool);         // as if held between two fingers
    void flyIn(Spot from);   // to its anchor, to stay
    void flyTo(Spot point);  // and is gone soon after it has landed

    bool empty() const { return pile.children().empty(); }
    double rise() const;  // a pitch for each of its chips, and one for their label

    const ChipStyle& style;
    const Spot anchor;
    Spot middle() const { return {anchor.x + style.size / 2, anchor.y + style.size / 2}; }  // of the lowest

protected:
    Rect touchArea() const override;  // narrower than it looks: bets on borders stay in reach between two stacks

private:
    void fly(Spot to, double seconds);

    const std::vector<Money>& stakes;
    Node& pile;  // grows and sinks about the middle of the lowest chip
    Clock::Call landed;
};

}  // namespace tables
