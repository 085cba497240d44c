#include "rules/videoPoker/pokerHand.h"

#include <bit>

namespace rules::videoPoker {
namespace {

using namespace poker;

constexpr Ranks honours = 0xfu << 11, tenToAce = 0x1fu << 10;

// The highest `count` cards of these ranks in one suit. Empty if no suit has so many.
Places suited(std::span<const Card> cards, Ranks among, int count) {
    for (const char suit : {'S', 'H', 'C', 'D'})
        if (const Ranks ranks = ranksOf(cards, suit) & among; std::popcount(ranks) >= count)
            return placesOf(cards, highest(ranks, count), 1, suit);
    return {};
}

}  // namespace

MadeHand pokerHand(std::span<const Card> cards) {
    const poker::Hand best = handOf(cards);
    if (best.kind == Kind::highCard || (best.kind == Kind::pair && !(best.main & honours))) return {};
    const bool royal = best.kind == Kind::straightFlush && best.main == ace;
    const int three = best.main == ace ? 1 : std::countr_zero(best.main);
    return {royal ? PayingHand::royalFlush : PayingHand(best.kind), placesOfHand(cards, best),
            best.kind == Kind::fullHouse ? three : 0};
}

Places suggestedHolds(std::span<const Card> cards) {
    const MadeHand made = pokerHand(cards);
    if (const Places four = suited(cards, tenToAce, 4); four.any() && made.hand < PayingHand::straightFlush)
        return four;
    if (made.hand != PayingHand::nothing) return made.cards;

    const auto [singles, pairs, threes, fours] = setsOf(cards);
    if (const Places three = suited(cards, tenToAce, 3); three.any()) return three;
    if (const Places four = suited(cards, singles, 4); four.any()) return four;
    if (pairs) return placesOf(cards, pairs, 2);
    for (Ranks open = 0xfu << 2; open < ace; open <<= 1)
        if ((singles & open) == open) return placesOf(cards, open, 1);
    return placesOf(cards, highest(singles & honours, 2), 1);
}

}  // namespace rules::videoPoker
