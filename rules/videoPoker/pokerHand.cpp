#include "rules/videoPoker/pokerHand.h"

#include <array>
#include <bit>

namespace rules::videoPoker {
namespace {

using Ranks = unsigned;  // a bit for each, from the two at bit 2 to the ace at bit 14
constexpr Ranks ace = 1u << 14, honours = 0xfu << 11, tenToAce = 0x1fu << 10;
constexpr char anySuit = 0;

Ranks bitOf(Card card) { return card.rank == 1 ? ace : 1u << card.rank; }

Ranks ranksOf(std::span<const Card> cards, char suit) {
    Ranks ranks = 0;
    for (const Card card : cards)
        if (card.suit == suit) ranks |= bitOf(card);
    return ranks;
}

// The ranks that are there at least once, twice, three and four times.
std::array<Ranks, 4> setsOf(std::span<const Card> cards) {
    std::array<Ranks, 4> sets{};
    for (const Card card : cards) {
        for (std::size_t more = 3; more > 0; --more) sets[more] |= sets[more - 1] & bitOf(card);
        sets[0] |= bitOf(card);
    }
    return sets;
}

Ranks highest(Ranks ranks, int count = 1) {
    while (std::popcount(ranks) > count) ranks &= ranks - 1;
    return ranks;
}

Ranks straightIn(Ranks ranks) {
    constexpr Ranks twoToSix = 0x1fu << 2, aceToFive = ace | 0xfu << 2;
    for (Ranks run = tenToAce; run >= twoToSix; run >>= 1)
        if ((ranks & run) == run) return run;
    return (ranks & aceToFive) == aceToFive ? aceToFive : 0;
}

// The first cards of these ranks, so many of each.
Places placesOf(std::span<const Card> cards, Ranks ranks, int each, char suit = anySuit) {
    Places places;
    std::array<int, 14> taken{};
    for (std::size_t i = 0; i < cards.size(); ++i)
        if ((bitOf(cards[i]) & ranks) && (suit == anySuit || cards[i].suit == suit))
            places[i] = taken[std::size_t(cards[i].rank)]++ < each;
    return places;
}

// Nothing, unless one suit has that many among these ranks.
Places suited(std::span<const Card> cards, Ranks among, int count) {
    for (const char suit : {'S', 'H', 'C', 'D'})
        if (const Ranks ranks = ranksOf(cards, suit) & among; std::popcount(ranks) >= count)
            return placesOf(cards, highest(ranks, count), 1, suit);
    return {};
}

}  // namespace

Made pokerHand(std::span<const Card> cards) {
    using enum Hand;
    for (const char suit : {'S', 'H', 'C', 'D'})
        if (const Ranks run = straightIn(ranksOf(cards, suit)))
            return {run == tenToAce ? royalFlush : straightFlush, placesOf(cards, run, 1, suit)};

    const auto [singles, pairs, threes, fours] = setsOf(cards);
    if (fours) return {fourOfAKind, placesOf(cards, fours, 4)};
    if (const Ranks three = highest(threes), pair = highest(pairs & ~three); three && pair)
        return {fullHouse, placesOf(cards, three, 3) | placesOf(cards, pair, 2),
                three == ace ? 1 : std::countr_zero(three)};
    if (const Places five = suited(cards, singles, 5); five.any()) return {flush, five};
    if (const Ranks run = straightIn(singles)) return {straight, placesOf(cards, run, 1)};
    if (threes) return {threeOfAKind, placesOf(cards, threes, 3)};
    if (std::popcount(pairs) >= 2) return {twoPairs, placesOf(cards, highest(pairs, 2), 2)};
    if (pairs & honours) return {jacksOrBetter, placesOf(cards, pairs, 2)};
    return {};
}

Places suggestedHolds(std::span<const Card> cards) {
    const Made made = pokerHand(cards);
    if (const Places four = suited(cards, tenToAce, 4); four.any() && made.hand < Hand::straightFlush) return four;
    if (made.hand != Hand::nothing) return made.cards;

    const auto [singles, pairs, threes, fours] = setsOf(cards);
    if (const Places three = suited(cards, tenToAce, 3); three.any()) return three;
    if (const Places four = suited(cards, singles, 4); four.any()) return four;
    if (pairs) return placesOf(cards, pairs, 2);
    for (Ranks open = 0xfu << 2; open < ace; open <<= 1)
        if ((singles & open) == open) return placesOf(cards, open, 1);
    return placesOf(cards, highest(singles & honours, 2), 1);
}

}  // namespace rules::videoPoker
