// All bets of a table, and what fingers do to them: a tap places a chip, holding on may take the chips back.
#pragma once

#include "client/widget/casino/BetArea.h"
#include "engine/motion/Signal.h"
#include "engine/motion/Timer.h"

namespace tables {

class BetAreas : public Node {
public:
    BetAreas(const TableSpec&, const std::vector<Money>& stakes);

    const std::vector<BetArea*>& all() const { return areas; }  // in the order in which a settlement goes through them
    BetArea* find(Name id) const;                               // null: no such bet here

    Node& ground;  // beneath the areas, and moving with them
    Node& sign;    // above the fields, beneath the chips

    void resetTable();  // no chips and no lights
    void stopBlink();

    Signal<BetArea&> tapped, held;

protected:
    void touched(std::span<const Touch>) override;

private:
    struct Hold {
        int finger;
        BetArea* area;
        int ticks;
    };
    BetArea* areaOf(const Node& touched) const;
    void hold();  // every tick while a finger lies on an area

    const bool holdTakesBack;
    std::vector<BetArea*> areas;
    std::vector<Hold> holds;
    Timer holdTimer;
};

}  // namespace tables
