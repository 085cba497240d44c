// The server's data about a round, in the types that board, row and show use.
#pragma once

#include "records/boards/BoardSpec.h"

#include <map>
#include <optional>

namespace boards {

using Odds = std::map<std::string, double, std::less<>>;  // by box; a win is the stake times its box's odds

// A past round, as the row of results shows it.
struct Past {
    std::string kind;
    std::vector<std::string> winners;  // the boxes that have won
    std::string side = {};             // the side bet that has won
    int multiplier = 1;
};

// The next round, on which the player can bet.
struct Offer {
    Odds odds;
    std::vector<Past> history;
    Bets rebet;
};

// Values that stay the same for a whole visit.
struct Terms {
    std::vector<Money> chips;            // never empty
    std::size_t chip = 0;                // the index of the chip that is chosen at first
    Money cap = 0;                       // the most that one box may hold
    std::vector<Money> jackpot = {};     // the meter runs from the first amount towards the second
    std::vector<std::string> ring = {};  // of a running light: each lamp's symbol
};

struct Result : Past {
    Money staked = 0, won = 0;
    Money jackpot = 0;  // in cash, on top of `won`
    std::optional<int> item = {};
    Odds odds = {};  // the odds of this round
    Bets bets = {}, othersWon = {};
    std::vector<Past> history = {};  // including this round

    // For the show. `stops` are lamps, counted from 0. Without stops, only the result plate shows the result.
    std::vector<int> stops = {};
    std::string called = {};  // the symbol of the first stop
    int winOdds = 0;
    std::vector<int> fightSlot = {};
    Placing placing = {};  // of a race; without a first place, the race isn't run
};

}  // namespace boards
