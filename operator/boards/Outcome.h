// The common part of running lights and races. Each game has a table of all its outcomes with their weights. The table
// is used for drawing, for paying bets and for calculating the return to players.
#pragma once

#include "operator/betsAndItems.h"
#include "records/boards/BoardSpec.h"

#include <functional>

namespace standin::boardDraws {
using Odds = Bets;  // for each box, how many times the stake a win pays

inline constexpr Money boxCap = 20'000, boardChips[] = {10, 50, 100, 500, 1'000, 5'000}, firstBoardChip = 50;

struct Outcome {
    std::string kind;
    std::vector<int> places;  // lamps (counted from 0) or racers (counted from 1), in the order in which they win
    std::vector<std::string> winners;  // the boxes that win; each is paid once
    int multiplier = 1;
    double weight = 1;
};
using Outcomes = std::vector<Outcome>;

// Reads bets on all boxes from one map. Refuses them if there is none.
CheckedBets readStakes(const boards::BoardSpec&, const Json& bets, const Context&);

Money winOf(const Outcome&, const Bets&, const Odds&);
// The average return of a bet on the box, as a share of the stake.
double returnOf(const Outcomes&, const std::string& box, const Odds&);

// Draws one of the outcomes that fit, by weight. Returns null if none fits.
const Outcome* pick(const Outcomes&, Random&, const std::function<bool(const Outcome&)>& fits);

// The outcome that a test demands. Possible words, in any order: the kind of round, such as "multiwin"; the numbers of
// the lamps or racers that win ("5 9"); "boss2" for a fight against the second boss; "win" or "lose"; "jackpot";
// "item".
struct WantedOutcome {
    explicit WantedOutcome(const std::string& words);

    bool scripted = false, jackpot = false, item = false;
    std::string kind;
    std::vector<int> places;  // lamps or racers, counted from 1
    int boss = 0;
    std::optional<bool> wins;
};

// The chance to win the jackpot is proportional to the stake, and inversely proportional to the jackpot, so that the
// jackpot always returns the same share of all stakes.
bool winsJackpot(const WantedOutcome&, std::string_view game, Money staked, Context&);
// A jackpot doesn't begin anew when it has been won, since the client's meter goes on growing until the player leaves.
Money jackpotOf(std::string_view game, const Context&);
// The jackpot's amounts now and in ten minutes.
Json jackpotRange(std::string_view game, const Context&);

Json itemOf(const WantedOutcome&, Context&);  // the member `jackpot` of the reply to a draw
}  // namespace standin::boardDraws
