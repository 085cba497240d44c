// A table at which players bet on their hands. In his turn a player folds, checks, calls or raises.
#pragma once

#include "client/screens/multiplayer/PlainTable.h"

namespace multiplayer {

class BettingTable : public PlainTable {
protected:
    using PlainTable::PlainTable;

    struct Bettor {
        Money bet = 0;  // in this round of betting
        bool folded = false, allin = false;
        Names cards;    // only the cards that this client's player may see
        int count = 0;  // in a game of tiles: how many this bettor holds
        void read(const Fields&);
    };

    Node* putBet(const Bettor&, Spot);  // shows the bet, FOLD or ALL IN; returns null if there is none
    void read(const Fields& match, const Fields& legal, const Fields& event) override;
    bool hasStake() const override { return !entryOf(bettors, mySeatIndex()).folded; }
    void offer() override;
    void offerReturn() override;

    // The amount on the first button that raises. It is the smallest raise until the player chooses another for this
    // turn.
    Money chosenRaise() const { return chosen; }
    void chooseRaise(Money to);

    BySeat<Bettor> bettors;
    std::optional<Money> pot;
    int dealer = 0;
    // What the player may bet. With a `callAmount` of 0 he checks; a raise of 0 isn't possible.
    Money callAmount = 0, leastRaise = 0, potRaise = 0, mostRaise = 0;

private:
    enum { fold, check, call, raise, raiseByPot, allIn, choiceCount };  // the places of the buttons
    std::string nameOfRaise(Money to) const;

    Button* raiseButton = nullptr;  // the first button that raises; null if the player can't choose an amount
    Money chosen = 0;
    int chosenInTurn = 0;  // the turn to which `chosen` belongs
};

}  // namespace multiplayer
