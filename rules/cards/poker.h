// Poker hands: what the best of some cards are, and which of two wins.
#pragma once

#include "rules/cards/Card.h"

#include <array>
#include <bitset>
#include <span>

namespace rules::poker {

using Ranks = unsigned;         // a bit for each, from the two at bit 2 to the ace at bit 14
using Places = std::bitset<7>;  // among the cards

enum class Kind { highCard, pair, twoPairs, threeOfAKind, straight, flush, fullHouse, fourOfAKind, straightFlush };

struct Hand {
    Kind kind;
    Ranks main;         // those that make it; of a straight only its upper end
    Ranks kickers = 0;  // those that count after them: of a full house its pair
    char suit = 0;      // of a flush

    int strength() const;  // the greater wins, also between hands of three and of five cards
};

Hand handOf(std::span<const Card>);                   // the best five of up to seven
Places makersOf(std::span<const Card>, const Hand&);  // the cards that make it, without kickers

// ---- For whoever looks for more than whole hands

inline constexpr Ranks ace = 1u << 14;

Ranks bitOf(Card);
Ranks ranksOf(std::span<const Card>, char suit);
std::array<Ranks, 4> setsOf(std::span<const Card>);  // that are there at least once, twice, three and four times
Ranks highest(Ranks, int count = 1);
Places placesOf(std::span<const Card>, Ranks, int each, char suit = 0);  // the first so many of each; 0: of any suit

}  // namespace rules::poker
