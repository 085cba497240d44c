/*
 * Checks the order of the rows, the score between two players and the automatic arrangement, the
 * first two with fixed hands and the last with shuffled ones. A hand is written from the front to
 * the back, so its first three cards are the front row and two groups of five follow.
 */
#include "rules/cards/thirteen.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <random>

namespace rules::thirteen {

TEST(Thirteen, LetsNoRowBeatTheOneBehindIt) {
    const struct {
        const char *name, *cards;
        bool inOrder;
    } cases[] = {
        {"rising rows", "AS KH 2D  3S 3H 7D 8C 9S  4S 5H 6D 7C 8S", true},
        {"a front above the middle", "3S 3H 2D  AS KH 7D 8C 9S  4S 5H 6D 7C 8S", false},
        {"a middle above the back", "AS KH 2D  4S 5H 6D 7C 8S  3S 3H 7D 8C 9S", false},
        {"a third kicker that the front lacks", "KS KH QD  KD KC QS 3C 2S  4S 5H 6D 7C 8S", true},
        {"kickers that it has", "KS KH QD  KD KC JS TC 9S  4S 5H 6D 7C 8S", false},
        {"three of a kind in front", "4S 4H 4D  5S 5H 5D 2C 3S  7S 7H 7D 2S 3H", true},
        {"no straight of three cards", "2S 3H 4D  9S KH QD JC 7S  AS AH 5D 6C 8S", true},
    };
    for (const auto& c : cases) EXPECT_EQ(inOrder(*cardsNamed(c.cards)), c.inOrder) << c.name;
}

TEST(Thirteen, PaysAStakeForEachRowAndDoubleForAllThree) {
    const Cards low = *cardsNamed("2S 3H 5D  2H 3S 4D 6C 7S  2C 2D 3C 4C 5C"),
                front = *cardsNamed("AS AH AD  2H 3S 4D 6C 7S  2C 2D 3C 4C 5C"),
                middle = *cardsNamed("2S 3H 4H  AC KS 4D 6C 7S  2C 2D 3C 4C 5C"),
                all = *cardsNamed("AS AH 2S  KS KH KD 3S 4S  AC AD QS QH QD");
    EXPECT_EQ(score(low, low), 0);
    EXPECT_EQ(score(front, low), 1);
    // Ace high wins the middle, but 4 high loses the front to 5 high, and the equal backs pay
    // nothing: 1 - 1 = 0.
    EXPECT_EQ(score(middle, low), 0);
    EXPECT_EQ(score(all, low), 6);
    EXPECT_EQ(score(low, all), -6);
    // Three aces keep the front from `all`, so two rows won and one lost give 1, and nothing is
    // doubled.
    EXPECT_EQ(score(all, front), 1);
}

TEST(Thirteen, ArrangesAnyHandByTheRules) {
    // The fixed seed deals the same hands in each run.
    std::mt19937 random(7);
    Cards cards = deck();
    int won = 0;
    for (int hand = 0; hand < 40; ++hand) {
        for (std::size_t i = cards.size() - 1; i > 0; --i) std::swap(cards[i], cards[random() % (i + 1)]);
        const Cards held(cards.begin(), cards.begin() + 13), best = arranged(held);
        EXPECT_TRUE(inOrder(best));
        EXPECT_TRUE(std::ranges::is_permutation(best, held));
        Cards plain = held;  // an allowed arrangement, found at random
        while (!inOrder(plain))
            for (std::size_t i = 12; i > 0; --i) std::swap(plain[i], plain[random() % (i + 1)]);
        won += score(best, plain);
    }
    // This demands an average of more than 1.5 stakes a hand.
    EXPECT_GT(won, 60);
}

}  // namespace rules::thirteen
