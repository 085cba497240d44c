// What only the tables have whose rounds run on the server's clock, the same for all who sit there.
#pragma once

#include <vector>

#include "records/Assets.h"

namespace tables {

struct ClockSpec {
    std::string_view  game;   // follows "init", "betting", "placebet" and "result" in its actions
    std::vector<Spot> rings;  // their middles
    Art               noMoreBet = {"noMoreBet", 620, 150}, waiting = {"waitingRound", 620, 150};

    // ---- at the entry
    bool opensWithRules = false;
    bool opensHistory = true, callsForBets = false;  // if bets are open

    // ---- polls, besides those of the countdown
    bool pollsAtEntry = true, pollsAfterClose = false;
    bool pollNamesWallet = false;

    // ---- bets
    bool dropsAtClose = false;       // what isn't confirmed; else it lies there until the result
    bool tellsTooDear = false;       // else such a chip is refused silently
    bool refusesSmallRest = false;   // a chip that the limit cuts to less than `minbet`
    bool confirmsNothing = false;    // bets of 0 are sent, too
    bool callsAfterRefusal = true;   // calls for bets after a refusal, as after a confirmation
    bool keepsRebet = false;         // REBET repeats what he last staked during this visit, before what the server offers

    // ---- between two rounds
    bool opensEarly = false;   // chips can be placed before the next round is known
    bool dimsBetween = false;  // dims the table from a result, or its failure, until the next round is known
    bool dimsWaiting = false;  // for the end of a round that was over at the entry
};

inline constexpr int countedAloud = 5;  // the last seconds of the bets; each has its sound, "timer5" to "timer1"
inline constexpr std::string_view secondSound = "timer#", closeSound = "nomorebets";

}  // namespace tables
