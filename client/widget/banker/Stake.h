// Money on a spot: its chips, the amount beneath them, and the animations with which it leaves the table.
#pragma once

#include "client/widget/casino/AmountBox.h"
#include "client/widget/casino/ChipStack.h"
#include "engine/motion/Signal.h"
#include "records/banker/BankerSpec.h"

namespace banker {

// What all stakes of a table share.
struct Bank {
    const BankerSpec& spec;
    std::vector<Money> stakes;  // the values of the chips
    Signal<Money> paid{};       // an amount that has reached the player
};

class Stake : public Node {
public:
    static constexpr double leaveSeconds = 1.3, winSeconds = 3.5;

    Stake(const Bank&, Spot corner);  // the upper left corner of its lowest chip

    Money amount() const { return shown; }
    void show(Money);
    void moveTo(Spot corner);
    void reset();  // removes the chips, and goes back to the first place

    // Each of these starts an animation, and returns its length in seconds.
    double lose();
    double giveBack();
    double win(Money returned);  // the banker adds what exceeds the stake

private:
    void showAmount(Money, const tables::ChipStack& under, tables::AmountBox& in);
    void hideAmounts();
    void leaveFor(Spot);

    const Bank& bank;
    const Spot home;
    Node &chips, &label;
    tables::AmountBox &amountBox, &wonBox;
    tables::ChipStack* stack = nullptr;
    Money shown = 0;
};

}  // namespace banker
