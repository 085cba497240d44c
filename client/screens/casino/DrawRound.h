// The rounds of a table that one player has to himself: he opens and closes his bets when he likes.
#pragma once

#include "client/Json.h"

namespace tables {

class BetTable;

class DrawRound {
public:
    explicit DrawRound(BetTable& table) : table(table) {}

    void open();    // the next round
    void commit();  // SPIN: the bets go to the server

private:
    void takeBets();
    void received(const Json& reply);

    BetTable& table;
};

}  // namespace tables
