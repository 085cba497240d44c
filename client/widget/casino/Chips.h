// The chips that one party has on one area, in a column or scattered, and their flights from and to it.
#pragma once

#include "client/widget/casino/splitIntoChips.h"
#include "engine/display/Node.h"
#include "engine/motion/Clock.h"

namespace tables {

enum class Whose { own, won, others };

class Chips : public Node {
public:
    // Both of these end a flight: what is shown lies at the anchor.
    virtual void show(Money amount) = 0;
    virtual void clear();

    virtual void grow(Money amount) = 0;  // as `show`, and what is new is seen to arrive
    virtual void lift(bool) {}            // as if held between two fingers

    void flyIn(Spot from);   // to the anchor, to stay
    void flyTo(Spot point);  // the chips are gone soon after they have landed

    Money amount() const { return worth; }
    virtual bool empty() const = 0;
    virtual double rise() const { return style.pitch; }  // a pitch for each chip of a column, and one for their label

    const ChipStyle& style;
    const Spot anchor;  // the upper left corner of a column's lowest chip
    Spot middle() const { return {anchor.x + style.size / 2, anchor.y + style.size / 2}; }

protected:
    Chips(const ChipStyle&, const std::vector<Money>& stakes, Spot anchor);

    std::vector<ChipShown> split(Money) const;
    Node& putValue(Node& into, Money value, Spot corner, double size) const;  // of a chip that lies there

    virtual void jump(Spot to) { at(to.x, to.y); }
    virtual void fly(Spot to, double seconds);

    Money worth = 0;

private:
    const std::vector<Money>& stakes;
    Clock::Call landed;
};

}  // namespace tables
