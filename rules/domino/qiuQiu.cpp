/*
 * Packs all that ranks a hand into one number, from the bonus down to the heaviest tile.
 */
#include "rules/domino/qiuQiu.h"

#include <algorithm>

namespace rules::domino {

int qiuQiuStrength(const Tiles& four) {
    constexpr Bonus rising[] = {Bonus::normal, Bonus::big, Bonus::small, Bonus::doubles, Bonus::sixes};
    const int bonus = int(std::ranges::find(rising, bonusOf(four)) - rising);
    const auto [higher, lower] = bonus > 0 ? std::array{0, 0} : setsOf(bestOf(four));
    int highestDouble = 0, heaviest = 0;
    for (const Tile tile : four) {
        if (tile.low == tile.high) highestDouble = std::max(highestDouble, tile.high + 1);
        heaviest = std::max(heaviest, tile.pips() * 7 + tile.high);
    }
    // Each factor exceeds the largest value after it: sets reach 9, the highest double 7, and the
    // heaviest tile 12 * 7 + 6 = 90. Bonus hands leave their sets at 0.
    return (((bonus * 10 + higher) * 10 + lower) * 8 + highestDouble) * 100 + heaviest;
}

}  // namespace rules::domino
