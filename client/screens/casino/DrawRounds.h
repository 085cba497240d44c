// The rounds of a table for a single player, who decides himself when to draw.
#pragma once

#include "client/screens/casino/Rounds.h"
#include "client/widget/casino/Betting.h"

namespace tables {

class BetTable;

class DrawRounds : public Rounds {
public:
    DrawRounds(BetTable& table, Betting& betting) : table(table), betting(betting) {}

    void start(const Json&) override;
    void rulesRead() override { beginRound(); }
    void sendBets() override;  // sends an empty list if there are no bets

private:
    void beginRound();
    void openBets();
    bool received(const Json& reply);  // false: the reply can't be read
    void reopenBets();  // called after a draw that the server has refused, or whose result can never be read

    BetTable& table;
    Betting& betting;
};

}  // namespace tables
