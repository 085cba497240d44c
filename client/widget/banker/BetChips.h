// A bet on its spot: the chips, the amount beneath them, and the animations in which the bet is lost, returned or won.
#pragma once

#include "client/widget/casino/AmountBox.h"
#include "client/widget/casino/ChipStack.h"
#include "engine/motion/Signal.h"
#include "records/banker/BankerSpec.h"

namespace banker {

// What all bets of a table share.
struct BetContext {
    const BankerSpec& spec;
    std::vector<Money> chipValues;
    Signal<Money> paid{};  // sent when chips have reached the player, with their amount
};

class BetChips : public Node {
public:
    static constexpr double leaveSeconds = 1.3, winSeconds = 3.5;

    BetChips(const BetContext&, Spot corner);  // `corner`: the upper left corner of the lowest chip

    Money amount() const { return shown; }
    void show(Money);
    void moveTo(Spot corner);
    void reset();  // removes the chips; new ones will lie at the constructor's corner again

    // Each of these starts an animation, and returns its length in seconds.
    double lose();
    double giveBack();
    double win(Money returned);  // `returned`: the bet and the win, which comes from the banker

private:
    void showAmount(Money, const tables::ChipStack& under, tables::AmountBox& in);
    void hideAmounts();
    void leaveFor(Spot);

    const BetContext& context;
    const Spot home;
    Node &chips, &label;
    tables::AmountBox &amountBox, &wonBox;
    tables::ChipStack* stack = nullptr;
    Money shown = 0;
};

}  // namespace banker
