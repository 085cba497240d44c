// The rounds of a table that one player has to himself: he opens and closes his bets when he likes.
#pragma once

#include "client/screens/casino/Round.h"
#include "client/widget/casino/Betting.h"

namespace tables {

class BetTable;

class DrawRound : public Round {
public:
    DrawRound(BetTable& table, Betting& betting) : table(table), betting(betting) {}

    void start(const Json&) override;
    void rulesRead() override { open(); }
    void commit() override;  // sends an empty list where nothing is staked

private:
    void open();  // begins the next round
    void takeBets();
    bool received(const Json& reply);  // false: the reply can't be read
    void takeBetsAgain();              // after a draw that was refused, or never can be read

    BetTable& table;
    Betting& betting;
};

}  // namespace tables
