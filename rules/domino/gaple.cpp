/*
 * Keeps only the open pips at both ends of a chain, with -1 before the first tile, and finds the
 * winners of a finished round.
 */
#include "rules/domino/gaple.h"

#include <algorithm>

namespace rules::domino {

bool Chain::fits(Tile tile, End end) const {
    return pips[end] < 0 ? end == right : tile.low == pips[end] || tile.high == pips[end];
}

bool Chain::add(Tile tile, End end) {
    if (!fits(tile, end)) return false;
    if (pips[end] < 0) pips.fill(tile.low);
    // Leaves the other half open: 3_5 laid to a 5 gives 8 - 5 = 3. For the first tile, both ends
    // were just set to its lower half, so the right becomes the higher.
    pips[end] = tile.pips() - pips[end];
    return true;
}

bool Chain::takesAnyOf(std::span<const Tile> tiles) const {
    return std::ranges::any_of(tiles, [this](Tile tile) { return fits(tile, left) || fits(tile, right); });
}

std::vector<int> gapleWinners(const std::vector<Tiles>& hands) {
    // An empty hand counts as -1 to beat even a hand of just 0_0, which has 0 pips.
    const auto burden = [](const Tiles& hand) { return hand.empty() ? -1 : pipsOf(hand); };
    const int least = burden(std::ranges::min(hands, {}, burden));
    std::vector<int> winners;
    for (int player = 0; player < std::ssize(hands); ++player)
        if (burden(hands[std::size_t(player)]) == least) winners.push_back(player);
    return winners;
}

}  // namespace rules::domino
