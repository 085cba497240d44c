// The base class of the chips that one owner has on one area, in a column or scattered.
#pragma once

#include "client/widget/casino/splitIntoChips.h"
#include "engine/display/Node.h"
#include "engine/motion/Clock.h"

namespace tables {

enum class Whose { own, won, others };

class Chips : public Node {
public:
    // `show` and `clear` end a flight, and put the chips back in their place.
    virtual void show(Money amount) = 0;
    virtual void clear();

    virtual void growTo(Money amount) = 0;  // like `show`, but the player sees new chips arrive
    virtual void lift(bool) {}              // true: raises the chips, as if a hand held them

    void flyIn(Spot from);   // the chips fly from there to their place
    void flyTo(Spot point);  // the chips fly there and disappear soon after

    Money amount() const { return worth; }
    virtual bool empty() const = 0;
    virtual double rise() const { return style.pitch; }  // the height of the column, with room for a label

    const ChipStyle& style;
    const Spot anchor;  // the upper left corner of a column's lowest chip
    Spot middle() const { return {anchor.x + style.size / 2, anchor.y + style.size / 2}; }

protected:
    Chips(const ChipStyle&, const std::vector<Money>& stakes, Spot anchor);

    std::vector<ChipShown> split(Money) const;
    // `corner`: the upper left corner of the chip.
    Node& putValue(Node& into, Money value, Spot corner, double size) const;

    virtual void placeAt(Spot to) { at(to.x, to.y); }
    virtual void fly(Spot to, double seconds);

    Money worth = 0;

private:
    const std::vector<Money>& stakes;
    Clock::Call landed;
};

}  // namespace tables
