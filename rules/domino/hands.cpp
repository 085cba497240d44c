/*
 * Values, arranges and compares hands, in which the order of the tiles decides the two sets.
 * Arrangements lists the ways to choose the first set, and inOrder and bestOf judge these by
 * setsOf. The strength of a hand puts its bonus, which doesn't depend on the order, above the
 * values of its sets.
 */
#include "rules/domino/hands.h"

#include <algorithm>

namespace rules::domino {

std::array<int, 2> setsOf(const Tiles& hand) {
    const std::span tiles(hand);
    const std::size_t pair = std::min<std::size_t>(2, tiles.size());
    return {pipsOf(tiles.first(pair)) % 10, pipsOf(tiles.subspan(pair)) % 10};
}

std::vector<Tiles> arrangements(const Tiles& hand) {
    std::vector<Tiles> all;
    for (std::size_t first = 0; first < hand.size(); ++first)
        for (std::size_t second = first + 1; second < hand.size(); ++second) {
            // Four tiles give six arrangements, three give three. With four, each split comes up
            // twice with its sets swapped, so one of the two has the higher set first.
            Tiles& arranged = all.emplace_back(Tiles{hand[first], hand[second]});
            for (std::size_t other = 0; other < hand.size(); ++other)
                if (other != first && other != second) arranged.push_back(hand[other]);
        }
    return all;
}

std::optional<std::size_t> findArrangement(const std::vector<Tiles>& among, const Tiles& hand) {
    // Only the first two tiles are compared, so the hand needs at least two; the rest of it is
    // ignored.
    for (std::size_t i = 0; i < among.size(); ++i)
        if (among[i].size() >= 2 && std::is_permutation(hand.begin(), hand.begin() + 2, among[i].begin())) return i;
    return std::nullopt;
}

bool inOrder(const Tiles& hand) {
    const auto higherFirst = [](const Tiles& tiles) { return setsOf(tiles)[0] >= setsOf(tiles)[1]; };
    return higherFirst(hand) || std::ranges::none_of(arrangements(hand), higherFirst);
}

Bonus bonusOf(const Tiles& hand) {
    // With different tiles, no hand meets two of these conditions: four doubles have from 12 to 36
    // pips, and the four tiles of six pips have 24 together.
    if (std::ranges::all_of(hand, [](Tile tile) { return tile.pips() == 6; })) return Bonus::sixes;
    if (std::ranges::all_of(hand, [](Tile tile) { return tile.low == tile.high; })) return Bonus::doubles;
    if (pipsOf(hand) >= leastOfBig) return Bonus::big;
    return pipsOf(hand) <= mostOfSmall ? Bonus::small : Bonus::normal;
}

std::string_view nameOf(Bonus bonus) {
    constexpr std::string_view names[] = {"normal", "small", "big", "doubles", "sixes"};
    return names[int(bonus)];
}

Bonus bonusNamed(std::string_view name) {
    // The list leaves out `normal`, which is returned at the end anyway.
    for (const Bonus bonus : bonuses)
        if (nameOf(bonus) == name) return bonus;
    return Bonus::normal;
}

int strengthOf(const Tiles& hand) {
    // Normal hands reach at most 10 * 9 + 9 = 99, so the smallest bonus gets 100. Sets of 9 and 1
    // give 91, whichever comes first.
    if (const Bonus bonus = bonusOf(hand); bonus != Bonus::normal) return 99 + int(bonus);
    const auto [lower, higher] = std::ranges::minmax(setsOf(hand));
    return 10 * higher + lower;
}

// Compares the first sets and then the second. The hand needs at least two tiles, or there is no
// arrangement to choose from.
Tiles bestOf(const Tiles& hand) { return std::ranges::max(arrangements(hand), {}, setsOf); }

}  // namespace rules::domino
