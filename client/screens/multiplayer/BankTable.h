// A table at which each bets against a bank that moves on: one to five stakes, and then all is shown at once.
#pragma once

#include "client/screens/multiplayer/PlainTable.h"

namespace multiplayer {

class BankTable : public PlainTable {
protected:
    BankTable(const HostSpec&, std::span<const Spot> betsAt, double showdownSeconds);  // bets by the seats' places

    virtual std::string pictureOf(const Json& bettor) const = 0;  // his bet
    virtual void showOpen(bool fresh) = 0;                        // what has decided; `fresh`: he doesn't know it yet
    void show(const std::string& event, const Json& data) override;

    // A button for each amount that he may bet: the chosen one green, or all while there is none.
    void putAmounts(const Json& legal, Money chosen, const std::function<void(Money)>& choose);

    int banker() const { return int(numberOf(field(match(), "banker"))); }
    bool open() const { return flagOf(field(match(), "open")); }
    void settle(const Json& player, double delay);  // by his factor, what is bet moves between him and the banker

private:
    double holdOf(const std::string& event, const Json&) const override;
    void moveMark(bool gliding);
    Node* putBet(const Json& player);

    Node& mark;
    const std::span<const Spot> betsAt;
    const double showdownSeconds;
};

}  // namespace multiplayer
