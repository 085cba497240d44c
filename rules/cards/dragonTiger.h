// Dragon tiger: one card each, and the higher wins. The ace is low, and suits don't count.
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

// A tie hands half of the stakes on dragon and tiger back.
Payout payout(std::string_view bet, std::int64_t stake, const Hand&);

}  // namespace rules::dragonTiger
