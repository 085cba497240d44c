// Poker hands: what the best of some cards are, and which of two wins.
#pragma once

#include "rules/cards/Card.h"

#include <array>
#include <bitset>
#include <span>

namespace rules::poker {

using Ranks = unsigned;         // a set with a bit for each rank, from the two at bit 2 to the ace at bit 14
using Places = std::bitset<7>;  // a set of places in a list of cards

enum class Kind { highCard, pair, twoPairs, threeOfAKind, straight, flush, fullHouse, fourOfAKind, straightFlush };

struct Hand {
    Kind kind;
    Ranks main;         // the ranks that make the hand; of a straight only its upper end
    Ranks kickers = 0;  // the ranks that count after `main`; of a full house its pair
    char suit = 0;      // only of a flush

    // Of two hands the one with the greater strength wins, even if one has three cards and the other five.
    int strength() const;
};

Hand handOf(std::span<const Card>);                   // the best hand of five among up to seven cards
Places makersOf(std::span<const Card>, const Hand&);  // the cards that make the hand, without kickers

// ---- For whoever looks for more than whole hands

inline constexpr Ranks ace = 1u << 14;

Ranks bitOf(Card);
Ranks ranksOf(std::span<const Card>, char suit);
// The ranks that are there at least once, twice, three and four times.
std::array<Ranks, 4> setsOf(std::span<const Card>);
Ranks highest(Ranks, int count = 1);
// Where the first `each` cards of each rank are; suit 0: of any suit.
Places placesOf(std::span<const Card>, Ranks, int each, char suit = 0);

}  // namespace rules::poker
