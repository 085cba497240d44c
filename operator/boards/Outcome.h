// What running lights and races have in common. A game is one table of all its outcomes with their weights: draws are
// taken from it, bets paid by it, and the return to players summed from it.
#pragma once

#include "operator/kit.h"
#include "records/boards/BoardSpec.h"

#include <functional>

namespace standin::board {
using Odds = Bets;  // by box: how many times its stake a win pays

inline constexpr Money boxCap = 20'000, boardChips[] = {10, 50, 100, 500, 1'000, 5'000}, firstBoardChip = 50;

struct Outcome {
    std::string kind;
    std::vector<int> places;           // lamps or racers, in the order in which they win
    std::vector<std::string> winners;  // the boxes that win; each is paid once
    int multiplier = 1;
    double weight = 1;
};
using Outcomes = std::vector<Outcome>;

// All boxes come in one map. A draw without stakes is refused.
Staked readStakes(const boards::BoardSpec&, const Json& bets, const Context&);

Money winOf(const Outcome&, const Bets&, const Odds&);
// What a bet on the box returns on average; 1 is all that is staked.
double returnOf(const Outcomes&, const std::string& box, const Odds&);

// Draws by weight among the outcomes that fit; null when none does.
const Outcome* pick(const Outcomes&, Random&, const std::function<bool(const Outcome&)>& fits);

// What a script wants of a draw. Its words, in any order: a kind; places ("5 9"); "boss2"; "win" or "lose"; "jackpot";
// "item".
struct Wish {
    explicit Wish(const std::string& words);

    bool scripted = false, jackpot = false, item = false;
    std::string kind;
    std::vector<int> places;  // the places that must come first, counted from 1
    int boss = 0;
    std::optional<bool> wins;
};

// The chance of the jackpot grows with the stake, and shrinks as the jackpot grows: it always returns the same share.
bool winsJackpot(const Wish&, std::string_view game, Money staked, Context&);
Money takeJackpot(std::string_view game, Context&);
// The jackpot's amounts now and in ten minutes.
Json jackpotSeed(std::string_view game, const Context&);

Json itemOf(const Wish&, Context&);  // the `jackpot` of a draw's reply
}  // namespace standin::board
