// Finds the best poker hand among some cards, and compares hands.
#pragma once

#include "rules/cards/Card.h"

#include <array>
#include <bitset>
#include <span>

namespace rules::poker {

using Ranks = unsigned;         // a set of ranks as bits, from the two at bit 2 to the ace at bit 14
using Places = std::bitset<7>;  // a set of positions in a list of cards

enum class Kind { highCard, pair, twoPairs, threeOfAKind, straight, flush, fullHouse, fourOfAKind, straightFlush };

struct Hand {
    Kind kind;
    Ranks main;         // the ranks that make the hand; for a straight, only the highest
    Ranks kickers = 0;  // the ranks that decide if `main` is equal; for a full house, its pair
    char suit = 0;      // only for a flush

    // The hand with the greater strength wins, even if one has three cards and the other five.
    int strength() const;
};

Hand handOf(std::span<const Card>);                       // the best hand of five among up to seven cards
Places placesOfHand(std::span<const Card>, const Hand&);  // the cards that make the hand, without kickers

// ---- For other uses than whole hands

inline constexpr Ranks ace = 1u << 14;

Ranks bitOf(Card);
Ranks ranksOf(std::span<const Card>, char suit);
// The ranks that occur at least once, twice, three times and four times.
std::array<Ranks, 4> setsOf(std::span<const Card>);
Ranks highest(Ranks, int count = 1);
// The positions of the first `each` cards of each of these ranks. `suit` 0: of any suit.
Places placesOf(std::span<const Card>, Ranks, int each, char suit = 0);

}  // namespace rules::poker
