// The rules of dragon tiger: each side gets one card, and the higher one wins. The ace is low, and suits don't matter.
#pragma once

#include "rules/cards/Payout.h"
#include "rules/cards/Shoe.h"

namespace rules::dragonTiger {

inline constexpr int tiePays = 8;

struct Hand {
    Card dragon, tiger;
};

Hand deal(Shoe&);  // deals the dragon's card first

std::string_view winner(const Hand&);  // "dragon", "tiger" or "tie"

// After a tie, half of the stakes on dragon and tiger is paid back.
Payout payout(std::string_view bet, std::int64_t stake, const Hand&);

}  // namespace rules::dragonTiger
