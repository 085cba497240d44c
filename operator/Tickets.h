// A player's bets on 4D draws.
#pragma once

#include "records/Money.h"

#include <array>
#include <map>
#include <string>
#include <vector>

namespace standin {
struct Context;
struct Player;

// One number on one draw.
struct NumberBet {
    enum Status { open, cancelled, lost, won };

    int id, ticket;
    std::string provider, date, number;
    int orders;                   // of its digits that are played: 1, or all
    std::array<Money, 3> stakes;  // B, S and SA, on each order
    int package;
    Money cost;
    std::string account;  // that paid, and is paid
    Status status = open;
    Money win = 0;
};

struct Tickets {
    std::vector<NumberBet> bets{};  // the oldest first
    int betmethod = 4;
    std::string dfselect = "[]";                         // JSON, as it came with his last bet
    std::map<std::string, std::string> scriptedDraws{};  // by provider and date: "1234 first"
};

// Pays what his open bets have won in the draws that are over.
void settleTickets(Player&, Context&);
}  // namespace standin
