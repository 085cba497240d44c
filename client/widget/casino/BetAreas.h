// All areas of a table, and their reactions to touches: a tap places a chip, and a long touch may take the chips back.
#pragma once

#include "client/widget/casino/BetArea.h"
#include "engine/motion/Signal.h"
#include "engine/motion/Timer.h"

namespace tables {

class BetAreas : public Node {
public:
    BetAreas(const TableSpec&, const std::vector<Money>& stakes);

    const std::vector<BetArea*>& all() const { return areas; }  // in the order in which a settlement handles them
    BetArea* find(Name id) const;                               // null: the table has no such area

    Node& ground;  // beneath the areas, and moves with them
    Node& sign;    // above the fields, beneath the chips

    void resetTable();  // removes all chips and lights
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
    void hold();  // called every tick while a finger lies on an area

    const bool holdTakesBack;
    std::vector<BetArea*> areas;
    std::vector<Hold> holds;
    Timer holdTimer;
};

}  // namespace tables
