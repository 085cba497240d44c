// The parts of a record for tables whose rounds run on the server's clock, the same for all players.
#pragma once

#include <vector>

#include "records/Assets.h"

namespace tables {

struct ClockSpec {
    // The names of the game's actions are "init", "betting", "placebet" and "result", each followed by this word.
    std::string_view  game;
    std::vector<Spot> rings;  // the middles of the rings that show the countdown
    Art               noMoreBet = {"noMoreBet", 620, 150}, waiting = {"waitingRound", 620, 150};

    // ---- When the player enters
    bool opensWithRules = false;
    bool opensHistory = true, callsForBets = false;  // both only if bets are open

    // ---- Polls, besides those at entry and of the countdown
    bool pollsAfterClose = false;
    bool pollNamesWallet = false;

    // ---- Bets

    // True: a message appears if a chip is too expensive; false: the chip is refused silently.
    bool warnsTooDear = false;
    // If the limit has room for only a part of a chip, this part must be worth at least `minbet`.
    bool refusesSmallRest = false;
    bool sendsEmptyBets = false;    // CONFIRM also sends bets of 0
    bool callsAfterRefusal = true;  // calls for bets after a refusal, as after a confirmation
    // REBET repeats the player's latest bets of this visit. Without such bets it repeats those that the server offers.
    bool keepsRebet = false;

    // ---- Between two rounds
    bool opensEarly = false;   // chips can be placed before the server has announced the next round
    bool dimsBetween = false;  // dims the table from a result, or from its failure, until the next round is known
    bool dimsWaiting = false;  // dims the table while a player waits who has entered after the end of a round
};

// Each of the last five seconds of betting has a sound, from "timer5" to "timer1".
inline constexpr int countedAloud = 5;
inline constexpr std::string_view secondSound = "timer#", closeSound = "nomorebets";

}  // namespace tables
