/*
 * Tests the chain by counting all complete rows of a smaller set of dominoes, and then the winners
 * of gaple and the ranking of hands in domino poker.
 */
#include "rules/domino/gaple.h"
#include "rules/domino/qiuQiu.h"

#include <gtest/gtest.h>

namespace rules::domino {

static int chainsFrom(const Chain& chain, Chain::End end, const Tiles& rest) {
    // A row counts once, when no tile is left; a dead end adds 0.
    int count = rest.empty();
    for (const Tile tile : rest)
        if (Chain longer = chain; longer.add(tile, end)) {
            Tiles others = rest;
            std::erase(others, tile);
            count += chainsFrom(longer, end, others);
        }
    return count;
}

TEST(Gaple, MakesAsManyChainsOfTheTilesUpToFourAsThereAre) {
    Tiles tiles = allTiles();
    std::erase_if(tiles, [](Tile tile) { return tile.high > 4; });
    int count = 0;
    for (const Tile first : tiles) {
        Chain chain;
        chain.add(first, Chain::right);
        Tiles rest = tiles;
        std::erase(rest, first);
        // The row grows at one end only, so the first tile is tried both ways round. Going on from
        // the left is the same as turning it, which changes nothing for a double.
        count += chainsFrom(chain, Chain::right, rest) +
                 (first.low == first.high ? 0 : chainsFrom(chain, Chain::left, rest));
    }
    EXPECT_EQ(count, 126'720);
}

TEST(Gaple, IsWonByTheFirstOutOrElseByTheFewestPips) {
    EXPECT_EQ(gapleWinners({*tilesNamed("0_0"), {}, *tilesNamed("1_2")}), std::vector{1});
    EXPECT_EQ(gapleWinners({*tilesNamed("0_3"), *tilesNamed("2_2"), *tilesNamed("0_1 1_1")}), (std::vector{0, 2}));
}

TEST(QiuQiu, RanksItsHands) {
    // From the fifth hand on there is no bonus. The fifth to seventh all have two nines: the fifth
    // leads by its double 0_0, and the sixth beats the seventh by its heaviest tile, 4_6 against
    // 0_6.
    const char* falling[] = {"0_6 1_5 2_4 3_3", "2_2 3_3 4_4 5_5", "0_1 0_2 1_2 0_3", "4_6 5_6 4_5 3_6",
                             "3_6 0_0 4_5 4_6", "3_6 4_6 1_3 0_5", "1_2 0_6 2_3 0_4", "3_6 0_0 0_3 1_4"};
    for (std::size_t i = 1; i < std::size(falling); ++i)
        EXPECT_GT(qiuQiuStrength(*tilesNamed(falling[i - 1])), qiuQiuStrength(*tilesNamed(falling[i]))) << falling[i];
}

}  // namespace rules::domino
