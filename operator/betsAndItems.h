// Functions for all game modules: reading bets, moving money, awarding items.
#pragma once

#include "operator/Action.h"
#include "records/skins/awards.h"

#include <map>
#include <string>

namespace standin {
using Bets = std::map<std::string, Money, std::less<>>;  // by betting area

// The fields of a request that opens a game.
inline const std::vector<Field> initFields{
    {"gameid", Field::text}, {"tableid", Field::whole}, {"ptype", Field::text}, {"ptmultiplier", Field::whole}};

// The values of a table's chips.
inline constexpr Money chipValues[] = {100, 500, 1'000, 5'000, 10'000, 50'000, 100'000}, firstChip = 500;

struct CheckedBets {
    Bets bets{};
    Money total = 0;
    std::string_view error{};  // the error code that refuses the bets; empty if they can be placed
};

// Checks bets without moving money. `limits` has the highest bet for every area of the table.
CheckedBets readBets(const Json& betstakes, const Bets& limits, const Context&);

void takeBet(Context&, std::string_view game, Money);
void payWin(Context&, std::string_view game, Money);
void payWin(Context&, std::string_view game, Money, std::string_view account);  // to the account that has paid the bet

inline constexpr int itemAwardKind = ItemAwardSkin::kind, firstItem = ItemAwardSkin::firstPrize;
inline constexpr int lastItem = ItemAwardSkin::firstCash - 1;  // the stand-in doesn't promise money as an item

// Return the member `jackpot` of the reply to a draw: an item in `share` of all rounds, or if a test demands the
// outcome "item".
Json itemOrNothing(Context&, double share = 0.01);
Json itemOrNothing(std::string_view outcome, Random&, double share = 0.01);
Json noAward();

Json mapOf(const Bets&);  // as JSON; if there are no bets, an empty list
}  // namespace standin
