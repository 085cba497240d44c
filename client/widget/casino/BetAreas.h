// All areas of a table on which players can bet. A tap on an area places a chip. At some tables, a long touch takes the
// chips back.
#pragma once

#include "client/widget/casino/BetArea.h"
#include "engine/motion/Signal.h"
#include "engine/motion/Timer.h"

namespace tables {

class BetAreas : public Node {
public:
    BetAreas(const TableSpec&, const std::vector<Money>& stakes);

    const std::vector<BetArea*>& all() const { return areas; }  // in the order in which the settlement handles them
    BetArea* find(Name id) const;                               // null: the table has no such area

    Node& ground;  // the layer beneath the areas, which moves with them
    Node& sign;    // the layer above the fields and beneath the chips

    void resetTable();  // removes all chips and lights; fields that are dark stay so
    void darken(bool);
    void stopBlink();

    Signal<BetArea&> tapped, held;

protected:
    void touched(std::span<const Touch>) override;

private:
    struct Hold {
        int finger;
        BetArea* area;
        std::int64_t began;  // the tick
        bool isLong;         // it has lasted long enough to take chips back
    };
    BetArea* areaOf(const Node& touched) const;
    void countHolds();  // called in every tick in which a finger lies on an area

    const bool holdTakesBack;
    std::vector<BetArea*> areas;
    std::vector<Hold> holds;
    Timer holdTimer;
};

}  // namespace tables
