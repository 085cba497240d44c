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

// A bet of one number on one draw.
struct NumberBet {
    enum Status { open, cancelled, lost, won };

    int id, ticket;
    std::string provider, date, number;
    int orders;                   // the number of orders in which the digits are played: 1, or all
    std::array<Money, 3> stakes;  // the stakes of the kinds B, S and SA, on each order
    int package;
    Money cost;
    std::string account;  // has paid the bet, and gets the win
    Status status = open;
    Money win = 0;
};

struct Tickets {
    std::vector<NumberBet> bets{};  // the oldest first
    int inputWay = 4;
    // Date, providers and package of the player's last bet, as JSON.
    std::string lastChoice = "[]";
    // The outcomes that tests demand, such as "1234 first", by provider and date.
    std::map<std::string, std::string> scriptedDraws{};
};

// Pays the player's open bets that have won in past draws.
void settleTickets(Player&, Context&);
}  // namespace standin
