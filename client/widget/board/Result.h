// What the server says of a round, in the words that board, row and show use.
#pragma once

#include "records/boards/BoardSpec.h"

#include <map>
#include <optional>

namespace boards {

using Odds = std::map<std::string, double, std::less<>>;  // by box; a win is the stake times these

// What the row of past results tells of a round.
struct Past {
    std::string kind;
    std::vector<std::string> winners;  // the boxes that have won
    std::string side = {};             // the side bet that has won
    int multiplier = 1;
};

// The round that can be bet on.
struct Offer {
    Odds odds;
    std::vector<Past> history;
    Bets rebet;
};

// What holds for a whole visit.
struct Terms {
    std::vector<Money> chips;            // never empty
    std::size_t chip = 0;                // chosen at first
    Money cap = 0;                       // the most that one box may hold
    std::vector<Money> jackpot = {};     // the meter runs from the first amount towards the second
    std::vector<std::string> ring = {};  // of a running light: each lamp's symbol
};

struct Result : Past {
    Money staked = 0, won = 0;
    Money jackpot = 0;  // in cash, on top of `won`
    std::optional<int> item = {};
    Odds odds = {};  // at which the round was played
    Bets bets = {}, othersWon = {};
    std::vector<Past> history = {};  // this round included

    // For the show. Lamps count from 0; without stops only the result plate tells the result.
    std::vector<int> stops = {};
    std::string called = {};  // the symbol of the first stop
    int winOdds = 0;
    std::vector<int> fightSlot = {};
    Placing placing = {};  // of a race; without a first place the result is told plainly
};

}  // namespace boards
