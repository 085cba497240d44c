// A table at which a hand is bet on: fold, check or call, and three sizes of raise.
#pragma once

#include "client/screens/multiplayer/PlainTable.h"

namespace multiplayer {

class BettingTable : public PlainTable {
protected:
    using PlainTable::PlainTable;

    Node* putBet(const Json& player, Spot);  // of this street, or that he is out or all in; null: nothing to tell
    void offer(const Json& legal) override;

    // The first raise that is offered begins with the least, and stays at what was chosen while the turn lasts.
    Money chosenRaise() const { return chosen; }
    void chooseRaise(Money to);

private:
    std::string nameOfRaise(Money to) const;

    Button* raise = nullptr;  // the first one
    Money chosen = 0;
    Json chosenIn;  // this turn
};

}  // namespace multiplayer
