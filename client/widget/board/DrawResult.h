// The server's data about a round of a running light or a race.
#pragma once

#include "records/boards/BoardSpec.h"

#include <map>
#include <optional>

namespace boards {

using Odds = std::map<std::string, double, std::less<>>;  // by box; a win is the stake times the odds of its box

// A past round, as the row of results shows it.
struct PastRound {
    std::string kind;
    std::vector<std::string> winners;  // the boxes that have won
    std::string side = {};             // the side bet that has won
    int multiplier = 1;
};

// The next round, on which the player can bet.
struct Offer {
    Odds odds;
    std::vector<PastRound> history;
    Bets rebet;
};

// The server's settings for the game, which stay the same during a visit.
struct Setup {
    Money cap = 0;                       // the most that one box may hold
    std::vector<Money> jackpot = {};     // the first and the last amount that the jackpot display shows
    std::vector<std::string> ring = {};  // the symbol of each lamp; only in running-light games
};

struct DrawResult : PastRound {
    Money staked = 0, won = 0;
    Money jackpot = 0;             // in cash, on top of `won`
    std::optional<int> item = {};  // the number of a prize other than money
    Odds odds = {};                // the odds of this round
    // `othersWinningBets`: what other players have bet on the boxes that won.
    Bets bets = {}, othersWinningBets = {};
    std::vector<PastRound> history = {};  // including this round

    // The fields below are used only by the animated scene (`Show`) that presents the result. `stops` are the numbers
    // of the lamps on which the light stops, from 0; empty: the light stops on none.
    std::vector<int> stops = {};
    std::string firstSymbol = {};  // the symbol on which the light stops first
    int winOdds = 0;
    std::vector<int> fightSlot = {};  // the symbols on the small reels that choose a foe
    Placing placing = {};             // the result of a race; without a first place, no race is shown
};

}  // namespace boards
