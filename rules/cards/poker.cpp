/*
 * Finds hands with sets of ranks held as bits, so that straights, pairs and kickers come from
 * shifts and masks. handOf() tests the kinds from the strongest down and returns the first that
 * fits; its later steps rely on the earlier ones having failed. strength() packs the result into
 * one number for comparison, and placesOfHand() leads from the result back to the cards.
 */
#include "rules/cards/poker.h"

#include <bit>

namespace rules::poker {

namespace {

// The highest ranks of all straights among `ranks`. In the lowest straight, the ace counts as 1.
Ranks straightsIn(Ranks ranks) {
    ranks |= ranks >> 13 & 2;
    // A rank stays only if the four below it are there too. For A2345, bits 1 to 5 are set, and
    // bit 5 stays.
    return ranks & ranks << 1 & ranks << 2 & ranks << 3 & ranks << 4;
}

Ranks runTo(Ranks top) {
    // The shift gives the lowest rank of the run, and 31 fills five bits from there. For the run
    // up to the 5, bit 1 is then copied to the ace's own bit.
    const Ranks run = (top >> 4) * 31;
    return run | (run & 2) << 13;
}

}  // namespace

// Without the two empty low bits, each set takes 13 bits, so the kind outweighs `main`, and `main`
// outweighs the kickers.
int Hand::strength() const { return int(kind) << 26 | int(main >> 2) << 13 | int(kickers >> 2); }

Hand handOf(std::span<const Card> cards) {
    using enum Kind;
    Hand flushed{highCard, 0};
    for (const char suit : {'S', 'H', 'C', 'D'}) {
        const Ranks ranks = ranksOf(cards, suit);
        if (std::popcount(ranks) < 5) continue;
        if (const Ranks runs = straightsIn(ranks)) return {straightFlush, highest(runs), 0, suit};
        // Kept for later, since four of a kind and a full house are stronger.
        flushed = {flush, highest(ranks, 5), 0, suit};
    }
    const auto [singles, pairs, threes, fours] = setsOf(cards);
    const auto with = [&, &singles = singles](Kind kind, Ranks main, int kickers) {
        return Hand{kind, main, highest(singles & ~main, kickers)};
    };
    if (fours) return with(fourOfAKind, fours, 1);
    // `pairs` includes the threes, so a second three can serve as the pair: 999222 is 9s full of
    // 2s.
    if (const Ranks three = highest(threes), two = highest(pairs & ~three); three && two)
        return {fullHouse, three, two};
    if (flushed.kind == flush) return flushed;
    if (const Ranks runs = straightsIn(singles)) return {straight, highest(runs)};
    if (threes) return with(threeOfAKind, threes, 2);
    // A third pair can still give the kicker, as `singles` has every rank.
    if (std::popcount(pairs) >= 2) return with(twoPairs, highest(pairs, 2), 1);
    if (pairs) return with(pair, pairs, 3);
    return {highCard, highest(singles, 5)};
}

Places placesOfHand(std::span<const Card> cards, const Hand& hand) {
    switch (hand.kind) {
        case Kind::straight:
        case Kind::straightFlush:
            return placesOf(cards, runTo(hand.main), 1, hand.suit);
        case Kind::fullHouse:
            return placesOf(cards, hand.main, 3) | placesOf(cards, hand.kickers, 2);
        default:
            return placesOf(cards, hand.main, 4, hand.suit);
    }
}

Ranks bitOf(Card card) { return card.rank == 1 ? ace : 1u << card.rank; }

Ranks ranksOf(std::span<const Card> cards, char suit) {
    Ranks ranks = 0;
    for (const Card card : cards)
        if (card.suit == suit) ranks |= bitOf(card);
    return ranks;
}

std::array<Ranks, 4> setsOf(std::span<const Card> cards) {
    std::array<Ranks, 4> sets{};
    for (const Card card : cards) {
        // Goes from the top down so that a card raises its rank by one step only. Upwards, the
        // second card of a rank would count as the third and fourth too.
        for (std::size_t more = 3; more > 0; --more) sets[more] |= sets[more - 1] & bitOf(card);
        sets[0] |= bitOf(card);
    }
    return sets;
}

Ranks highest(Ranks ranks, int count) {
    while (std::popcount(ranks) > count) ranks &= ranks - 1;
    return ranks;
}

// `Places` has seven bits, so there may be no more than seven cards.
Places placesOf(std::span<const Card> cards, Ranks ranks, int each, char suit) {
    Places places;
    std::array<int, 14> taken{};
    for (std::size_t i = 0; i < cards.size(); ++i)
        if ((bitOf(cards[i]) & ranks) && (suit == 0 || cards[i].suit == suit))
            places[i] = taken[std::size_t(cards[i].rank)]++ < each;
    return places;
}

}  // namespace rules::poker
