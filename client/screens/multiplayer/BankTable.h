// A table at which players bet against a banker. A bet is one to five times the table's stake. After the bets all cards
// or dice are opened at once.
#pragma once

#include "client/screens/multiplayer/PlainTable.h"

namespace multiplayer {

class BankTable : public PlainTable {
protected:
    // `betsAt`: where the bet of each seat lies, the player's own first.
    BankTable(const MultiplayerSpec&, std::span<const Spot> betsAt, double showdownSeconds);

    virtual std::string pictureOfBet(int seatindex) const = 0;
    virtual void showRevealed(bool justRevealed) = 0;  // shows the open cards or dice
    void read(const Fields& match, const Fields& legal, const Fields& event) override;
    bool hasStake() const override { return banker == mySeatIndex() || entryOf(bettors, mySeatIndex()).bet > 0; }
    void show(const Event&) override;

    // Puts a button for each amount that the player may bet. The chosen amount is green; if `chosen` is 0, all are.
    void putAmounts(Money chosen, const std::function<void(Money)>& choose);
    void moveChips(int seatindex, double delay);  // shows the chips of a bet moving to the winner

    struct Bettor {
        Money bet = 0;
        int factor = 0;  // once `revealed`: how many times the bet is won; below 0: the bet is lost
        void read(const Fields& fields) { fields("bettotal", bet)("factor", factor); }
    };
    BySeat<Bettor> bettors;
    int banker = 0;
    bool revealed = false;
    Money mostBet = 0;  // the most that the player may bet now

private:
    double secondsToShow(const Event&) const override;
    void moveBankerMark(bool gliding);
    Node* putBet(int seatindex);

    Node& bankerMark;
    const std::span<const Spot> betsAt;
    const double showdownSeconds;
};

}  // namespace multiplayer
