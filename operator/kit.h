// What the modules of all games do alike: reading bets, moving money, handing out items.
#pragma once

#include "operator/Action.h"
#include "records/skins/awards.h"

#include <map>
#include <string>

namespace standin {
using Bets = std::map<std::string, Money, std::less<>>;  // by area

// What every game is opened with.
inline const std::vector<Field> initFields{
    {"gameid", Field::text}, {"tableid", Field::whole}, {"ptype", Field::text}, {"ptmultiplier", Field::whole}};

// The values of a table's chips.
inline constexpr Money chipValues[] = {100, 500, 1'000, 5'000, 10'000, 50'000, 100'000}, firstChip = 500;

struct Staked {
    Bets bets{};
    Money total = 0;
    std::string_view error{};  // that refuses them; empty when they can be placed
};

// An area without a limit doesn't exist. No money moves yet.
Staked readBets(const Json& betstakes, const Bets& limits, const Context&);

void takeBet(Context&, std::string_view game, Money);
void payWin(Context&, std::string_view game, Money);
void payWin(Context&, std::string_view game, Money, std::string_view account);  // of a round begun earlier

inline constexpr int itemAward = ItemAwardSkin::kind, firstItem = ItemAwardSkin::firstPrize;
inline constexpr int lastItem = firstItem + int(std::size(::itemAward.prizes)) - 1;

// The `jackpot` of a draw's reply: an item in that share of all rounds, or as scripted by the outcome "item".
Json itemOrNothing(Context&, double share = 0.01);
Json itemOrNothing(std::string_view outcome, Random&, double share = 0.01);
Json noAward();

Json mapOf(const Bets&);  // an empty list stands for an empty map
}  // namespace standin
