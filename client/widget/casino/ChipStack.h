// Chips upon each other, the value of the smallest on top. Its anchor is the upper left corner of the lowest.
#pragma once

#include "engine/display/Node.h"
#include "engine/motion/Clock.h"
#include "records/tables/TableSpec.h"

namespace tables {

inline constexpr double chipSize = 55, chipPitch = 5, flightSeconds = 1.2;
inline constexpr Spot offTable{480, -320}, winBox{180, 620};  // where chips fly

class ChipStack : public Node {
public:
    ChipStack(const std::vector<Money>& stakes, Spot anchor);

    void show(Money amount);  // at its anchor; ends a flight
    void clear() { show(0); }
    void drop();             // the topmost chip falls onto the others
    void lift(bool);         // as if held between two fingers
    void flyIn(Spot from);   // to its anchor, to stay
    void flyTo(Spot point);  // and is gone soon after it has landed

    int items() const;  // its chips and their label
    bool empty() const { return items() < 2; }

    const Spot anchor;
    Spot middle() const { return {anchor.x + chipSize / 2, anchor.y + chipSize / 2}; }  // of the lowest

protected:
    Rect touchArea() const override;  // narrower than it looks: bets on borders stay in reach between two stacks

private:
    void fly(Spot to);

    const std::vector<Money>& stakes;
    Node& pile;  // grows and sinks about the middle of the lowest chip
    Clock::Call landed;
};

}  // namespace tables
