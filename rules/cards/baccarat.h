// Baccarat: who draws, who wins, and what a bet brings back.
#pragma once

#include "rules/cards/Payout.h"
#include "rules/cards/Shoe.h"

namespace rules::baccarat {

inline constexpr int bankerPercent = 95, tiePays = 8, pairPays = 11;

int points(const Cards& hand);  // 0 to 9

bool natural(int points);  // of two cards; then neither side draws
bool playerDraws(int points);
bool bankerDraws(int points, std::optional<int> playersThird);  // the third card's own points, if he drew one

struct Hand {
    Cards player, banker;
};

// Player, banker, player, banker, then the third cards.
Hand deal(Shoe&);

// "player", "banker" or "tie"; then "player_pair" and "banker_pair" where the first two cards are of one rank.
std::vector<std::string> winningBets(const Hand&);

// A tie hands the stakes on player and banker back.
Payout payout(std::string_view bet, std::int64_t stake, const Hand&);

}  // namespace rules::baccarat
