// A table at which players bet one to five stakes against a banker, and then everything is shown at once.
#pragma once

#include "client/screens/multiplayer/PlainTable.h"

namespace multiplayer {

class BankTable : public PlainTable {
protected:
    BankTable(const HostSpec&, std::span<const Spot> betsAt, double showdownSeconds);  // `betsAt` by the seats' places

    virtual std::string pictureOf(int seatindex) const = 0;  // of that player's bet
    virtual void showOpen(bool fresh) = 0;  // shows what has decided; `fresh`: the player doesn't know it yet
    void read(const Fields& match, const Fields& legal, const Fields& event) override;
    void show(const Event&) override;

    // A button for each amount that the player may bet: the chosen one green, or all while there is none.
    void putAmounts(Money chosen, const std::function<void(Money)>& choose);
    void settle(int seatindex, double delay);  // what is bet moves between that player and the banker

    struct Bettor {
        Money bet = 0;
        int factor = 0;  // how many times his bet the player wins, once all is open; below 0: loses
        void read(const Fields& told) { told("bettotal", bet)("factor", factor); }
    };
    BySeat<Bettor> bettors;
    int banker = 0;
    bool open = false;
    Money mostBet = 0;  // the most that the player may bet now

private:
    double holdOf(const Event&) const override;
    void moveMark(bool gliding);
    Node* putBet(int seatindex);

    Node& mark;
    const std::span<const Spot> betsAt;
    const double showdownSeconds;
};

}  // namespace multiplayer
