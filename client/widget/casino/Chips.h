// The chips of one owner on one area, in a column or scattered, and their flights.
#pragma once

#include "client/widget/casino/splitIntoChips.h"
#include "engine/display/Node.h"
#include "engine/motion/Clock.h"

namespace tables {

enum class Whose { own, won, others };

class Chips : public Node {
public:
    // Both of these end a flight, and put the chips back at the anchor.
    virtual void show(Money amount) = 0;
    virtual void clear();

    virtual void grow(Money amount) = 0;  // like `show`, but new chips are seen to arrive
    virtual void lift(bool) {}            // raises the chips, as if a hand held them

    void flyIn(Spot from);   // the chips fly to the anchor and stay there
    void flyTo(Spot point);  // the chips disappear soon after they have landed

    Money amount() const { return worth; }
    virtual bool empty() const = 0;
    virtual double rise() const { return style.pitch; }  // a pitch for each chip of a column, and one for its label

    const ChipStyle& style;
    const Spot anchor;  // the upper left corner of a column's lowest chip
    Spot middle() const { return {anchor.x + style.size / 2, anchor.y + style.size / 2}; }

protected:
    Chips(const ChipStyle&, const std::vector<Money>& stakes, Spot anchor);

    std::vector<ChipShown> split(Money) const;
    Node& putValue(Node& into, Money value, Spot corner, double size) const;  // `corner` is that of the chip

    virtual void jump(Spot to) { at(to.x, to.y); }
    virtual void fly(Spot to, double seconds);

    Money worth = 0;

private:
    const std::vector<Money>& stakes;
    Clock::Call landed;
};

}  // namespace tables
