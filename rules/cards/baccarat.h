// The rules of baccarat: who draws, who wins, and what bets pay.
#pragma once

#include "rules/cards/Payout.h"
#include "rules/cards/Shoe.h"

namespace rules::baccarat {

inline constexpr int bankerPercent = 95, tiePays = 8, pairPays = 11;

int points(const Cards& hand);  // 0 to 9

bool natural(int points);  // whether the points of a side's two cards end the round, so that neither side draws
bool playerDraws(int points);
// `playersThird`: the points of the player's third card, if there is one.
bool bankerDraws(int points, std::optional<int> playersThird);

struct Hand {
    Cards player, banker;
};

// Deals a card in turn to player, banker, player and banker, and then the third cards.
Hand deal(Shoe&);

// The bets that win: "player", "banker" or "tie", and also "player_pair" and "banker_pair" if the side's first two
// cards have the same rank.
std::vector<std::string> winningBets(const Hand&);

// After a tie, stakes on player and banker are paid back.
Payout payout(std::string_view bet, std::int64_t stake, const Hand&);

}  // namespace rules::baccarat
