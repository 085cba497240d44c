// The rounds of a table that one player has to himself: he opens and closes his bets when he likes.
#pragma once

#include "client/Json.h"

namespace tables {

class BetTable;

class DrawRound {
public:
    explicit DrawRound(BetTable& table) : table(table) {}

    void open();    // the next round
    void commit();  // the bets go to the server; without any, an empty list

private:
    void takeBets();
    void received(const Json& reply);

    BetTable& table;
};

}  // namespace tables
