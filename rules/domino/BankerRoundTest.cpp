/*
 * Checks the hands and payments of the game against the banker, partly by going through all hands
 * of four tiles. Hands are sets of bits there, so that a hand's parts and the hands that share no
 * tile with it can be counted quickly. The best arrangements are worked out once, in bestHands,
 * and shared by the tests that count bonus hands and compute the average loss. The remaining tests
 * use single hands for payments, order and lookup.
 */
#include "rules/domino/BankerRound.h"

#include <gtest/gtest.h>

#include <bit>
#include <unordered_map>

namespace rules::domino {
namespace {

Tiles handOf(std::string_view names) { return tilesNamed(names).value(); }

// Converts a hand from a set of bits, one for each of the 28 tiles.
Tiles tilesIn(unsigned hand) {
    static const Tiles all = allTiles();
    Tiles tiles;
    // Bit i stands for the tile at index i of allTiles. Each pass takes the lowest bit, and hand &
    // (hand - 1) clears it.
    for (; hand; hand &= hand - 1) tiles.push_back(all[std::size_t(std::countr_zero(hand))]);
    return tiles;
}

const std::map<unsigned, Tiles>& bestHands() {
    static const auto hands = [] {
        std::map<unsigned, Tiles> all;
        // With a > b > c > d, each set of four different tiles comes up once, not in all its 24
        // orders.
        for (unsigned a = 1; a < 1 << 28; a *= 2)
            for (unsigned b = 1; b < a; b *= 2)
                for (unsigned c = 1; c < b; c *= 2)
                    for (unsigned d = 1; d < c; d *= 2) all[a | b | c | d] = bestOf(tilesIn(a | b | c | d));
        return all;
    }();
    return hands;
}

TEST(Domino, HasAsManyBonusHandsAsThereAre) {
    std::map<Bonus, int> count;
    int doubleNines = 0;
    for (const auto& [bits, hand] : bestHands()) {
        ++count[bonusOf(hand)];
        doubleNines += setsOf(hand) == std::array{9, 9};
    }
    EXPECT_EQ(bestHands().size(), 20'475u);
    // As many as the big hands, because replacing each half n by 6 - n turns a hand of 9 pips into
    // one of 48 - 9 = 39.
    EXPECT_EQ(count[Bonus::small], 70);
    EXPECT_EQ(count[Bonus::big], 70);
    EXPECT_EQ(count[Bonus::doubles], 35);
    EXPECT_EQ(count[Bonus::sixes], 1);
    EXPECT_EQ(doubleNines, 603);
}

TEST(Domino, LeavesTheHouseHalfAPercentOfTheAnte) {
    // For each set of tiles: how many hands of each strength contain all of them. From this, inclusion and exclusion
    // gives the number of hands that contain none of some tiles.
    std::unordered_map<unsigned, std::map<int, int>> holding;
    std::map<int, Tiles> example;
    const auto eachPart = [](unsigned hand, const auto& visit) {
        // Goes down through all subsets, 16 for a hand of four. For the bits 101 it visits 101,
        // 100, 001 and 000; the condition visits before it tests, so the empty set is included.
        for (unsigned part = hand; visit(part), part; part = (part - 1) & hand) {}
    };
    for (const auto& [bits, hand] : bestHands()) {
        const int strength = strengthOf(hand);
        example[strength] = hand;
        eachPart(bits, [&](unsigned part) { ++holding[part][strength]; });
    }

    // The banker has four of the 24 tiles that the box doesn't hold, 24 * 23 * 22 * 21 / 24 hands,
    // and a box with three tiles can draw any of 25.
    constexpr double bankersHands = 10'626, fourthTiles = 25;
    std::map<unsigned, double> calling;  // by the first three tiles: the average gain from buying a fourth
    double ties = 0;
    for (const auto& [bits, hand] : bestHands()) {
        // Strengths run from 0 to 99 for normal hands and up to 99 + 4 = 103 for sixes.
        int against[104] = {};
        eachPart(bits, [&](unsigned part) {
            for (const auto& [strength, count] : holding[part])
                against[strength] += std::popcount(part) % 2 ? -count : count;
        });
        // The ante and the call, 1 each, are paid first; the returns then include them.
        double gain = -2;
        // The banker's hand matters to returnsOf only by its strength, so one example stands for
        // all hands of that strength, even if it shares tiles with the box.
        for (const Box box{"1", 1, hand}; const auto& [strength, banker] : example)
            gain += double(against[strength] * returnsOf(box, banker).sum()) / bankersHands;
        ties += against[strengthOf(hand)] / bankersHands;
        // Each hand arises from four sets of three tiles, by drawing the one left out. Each such
        // set gets 25 contributions, which makes the sum an average.
        for (unsigned left = bits; left; left &= left - 1) calling[bits ^ (left & -left)] += gain / fourthTiles;
    }
    double gain = 0;
    // Folding loses just the ante, so a box buys only if it expects to lose less than 1.
    for (const auto& [three, called] : calling) gain += std::max(called, -1.);
    EXPECT_NEAR(100 * ties / double(bestHands().size()), 3.64, 0.005);
    EXPECT_NEAR(100 * gain / double(calling.size()), -0.49, 0.005);
}

TEST(Domino, PaysABoxInItsPresentArrangement) {
    const struct {
        const char *name, *box, *banker;
        std::int64_t stakes, bonus;
    } cases[] = {
        {"the higher set decides", "4_5 0_0 0_1 5_5", "2_6 4_6 4_4 1_1", 400, 0},
        {"wherever it lies", "0_1 5_5 4_5 0_0", "2_6 4_6 4_4 1_1", 400, 0},
        {"then the lower", "4_5 0_0 0_2 5_5", "3_6 4_6 0_6 0_5", 400, 0},
        {"a tie loses", "4_5 0_0 0_1 5_5", "3_6 4_6 0_6 0_5", 0, 0},
        {"tiles that lie badly lose", "4_5 0_1 0_0 5_5", "2_6 4_6 4_4 1_1", 0, 0},
        {"the least bonus beats two nines", "0_0 0_1 0_2 1_2", "4_5 4_6 3_6 5_5", 400, 500},
        {"a beaten bonus pays all the same", "5_6 6_6 4_6 4_5", "0_0 1_1 2_2 3_3", 0, 500},
        {"sixes beat doubles", "0_6 1_5 2_4 3_3", "0_0 1_1 2_2 4_4", 400, 10'000},
        {"three tiles win nothing", "4_5 0_0 3_6", "0_1 5_5 0_2 4_6", 0, 0},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        const Returns returns = returnsOf({"1", 100, handOf(c.box)}, handOf(c.banker));
        EXPECT_EQ(returns.ante + returns.call, c.stakes);
        EXPECT_EQ(returns.bonus, c.bonus);
    }
}

TEST(Domino, WantsTheHigherSetFirstWhereItCanBe) {
    EXPECT_FALSE(inOrder(handOf("0_1 0_2 3_4")));
    EXPECT_TRUE(inOrder(handOf("0_1 3_4 0_2")));
    EXPECT_TRUE(inOrder(handOf("0_1 0_2 6_6 5_6"))) << "3 and 3";
    EXPECT_TRUE(inOrder(handOf("0_5 0_6 1_6"))) << "no pair reaches the third";
}

TEST(Domino, FindsAnArrangementByItsFirstSet) {
    const auto listed = arrangements(handOf("0_1 0_2 3_4 6_6"));
    EXPECT_EQ(listed.at(findArrangement(listed, handOf("6_6 0_2 3_4 0_1")).value()), handOf("0_2 6_6 0_1 3_4"));
    EXPECT_FALSE(findArrangement(listed, handOf("6_6 5_5 3_4 0_1")));
    for (const char* name : {"5_3", "0_7", "35", "a_1", ""}) EXPECT_FALSE(tileNamed(name)) << name;
}

}  // namespace
}  // namespace rules::domino
