// A dialog that asks how much money the player wants to bring to the table.
#pragma once

#include "client/widget/multiplayer/tableParts.h"
#include "client/widget/multiplayer/TableState.h"

namespace multiplayer {

class BuyIn : public Node {
public:
    BuyIn(Extent table, const Offer&, Money stake, Money balance, std::string_view title = "buyin");

    const Offer offer;
    Signal<Money> bought;
    Signal<> declined;

    Money chosen() const { return amount; }
    void choose(Money);
    void setEnd(Moment);  // called again when the device has slept
    // While the reply to `bought` is awaited, the player can't change the amount, and can't close the dialog for some
    // seconds. On a slow line he might believe that this counts. But LEAVE works: then he gets the money back.
    void lock(bool);

private:
    Money amount = 0;
    Node &panel, &choices, &shown, &clock;
};

}  // namespace multiplayer
