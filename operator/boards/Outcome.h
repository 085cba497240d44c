// What the boards' modules have alike. A game is one table of all its outcomes with their weights: it is drawn from,
// paid by, and summed to the return.
#pragma once

#include "operator/kit.h"
#include "records/boards/BoardSpec.h"

#include <functional>

namespace standin::board {
using Odds = Bets;  // by box; a win is the stake times these

inline constexpr Money boxCap = 20'000, boardChips[] = {10, 50, 100, 500, 1'000, 5'000}, firstBoardChip = 50;

struct Outcome {
    std::string kind;
    std::vector<int> places;           // lamps or racers, in their order
    std::vector<std::string> winners;  // boxes; each is paid once
    int multiplier = 1;
    double weight = 1;
};
using Outcomes = std::vector<Outcome>;

// One map for all boxes; a draw without stakes is refused.
Staked readStakes(const boards::BoardSpec&, const Json& bets, const Context&);

Money winOf(const Outcome&, const Bets&, const Odds&);
double returnOf(const Outcomes&, const std::string& box, const Odds&);  // 1: all that is staked there

// By weight, among those that fit; null when none does.
const Outcome* pick(const Outcomes&, Random&, const std::function<bool(const Outcome&)>& fits);

// A script's words, in any order: a kind; places ("5 9"); "boss2"; "win" or "lose"; "jackpot"; "item".
struct Wish {
    explicit Wish(const std::string& words);

    bool scripted = false, jackpot = false, item = false;
    std::string kind;
    std::vector<int> places;  // the first ones, counted from 1
    int boss = 0;
    std::optional<bool> wins;
};

// The jackpot's chance grows with the stake and shrinks with its height, so that each stake is worth the same.
bool winsJackpot(const Wish&, std::string_view game, Money staked, Context&);
Money takeJackpot(std::string_view game, Context&);
Json jackpotSeed(std::string_view game, const Context&);  // now, and in ten minutes

Json itemOf(const Wish&, Context&);  // the `jackpot` of a draw's reply
}  // namespace standin::board
