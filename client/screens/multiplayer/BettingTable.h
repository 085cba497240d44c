// A table at which a hand is bet on: fold, check or call, and three sizes of raise.
#pragma once

#include "client/screens/multiplayer/PlainTable.h"

namespace multiplayer {

class BettingTable : public PlainTable {
protected:
    using PlainTable::PlainTable;

    struct Bettor {
        Money bet = 0;  // in this street
        bool folded = false, allin = false;
        Names cards;    // cards that lie open to the player
        int count = 0;  // of all the player's tiles, in a game of tiles
        void read(const Fields&);
    };

    Node* putBet(const Bettor&, Spot);  // shows the bet, or that the player is out or all in; null: nothing to show
    void read(const Fields& match, const Fields& legal, const Fields& event) override;
    void offer() override;

    // The first raise that is offered begins with the smallest amount, and keeps what was chosen during the turn.
    Money chosenRaise() const { return chosen; }
    void chooseRaise(Money to);

    BySeat<Bettor> bettors;
    std::optional<Money> pot;
    int dealer = 0;
    Money call = 0, leastRaise = 0, potRaise = 0, mostRaise = 0;  // what the player may bet; 0: he can't raise

private:
    std::string nameOfRaise(Money to) const;

    Button* raise = nullptr;  // the button of the first raise
    Money chosen = 0;
    int chosenIn = 0;  // the turn in which a raise was chosen
};

}  // namespace multiplayer
