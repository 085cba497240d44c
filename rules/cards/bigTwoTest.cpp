/*
 * Counts the plays of each kind in a whole deck, and checks which play may follow which, the duty
 * to open with 3D, and the penalties.
 */
#include "rules/cards/bigTwo.h"

#include <gtest/gtest.h>

#include <array>
#include <functional>

namespace rules::bigTwo {

TEST(BigTwo, KnowsAsManyPlaysAsThereAre) {
    const Cards all = deck();
    std::array<int, 8> counts{};
    Cards cards;
    // Visits every set of up to five cards once, by adding only cards further on in the deck.
    const std::function<void(std::size_t)> choose = [&](std::size_t from) {
        if (const auto play = classify(cards)) ++counts[play->kind];
        for (; from < all.size() && cards.size() < 5; ++from) {
            cards.push_back(all[from]);
            choose(from + 1);
            cards.pop_back();
        }
    };
    choose(0);
    // In the order of `Play::Kind`. For instance, 13 * 6 = 78 pairs, 13 * 48 = 624 fours with a
    // fifth card, and 10 * 4 = 40 straight flushes.
    EXPECT_EQ(counts, (std::array{52, 78, 52, 10'200, 5'108, 3'744, 624, 40}));
}

TEST(BigTwo, LetsOnlyAHigherPlayOfAsManyCardsFollow) {
    // In a straight from ace to 5, neither ace nor 2 counts as high: 2D 3H 4H 5H 6D beats it,
    // although 2C is above 6D.
    const struct {
        const char *last, *next;
        bool allowed;
    } cases[] = {{"AS", "2D", true},
                 {"2D", "3S", false},
                 {"9H", "9S", true},
                 {"9C 9H", "9D 9S", true},
                 {"3D", "4D 4C", false},
                 {"AD 2C 3C 4C 5S", "2D 3H 4H 5H 6D", true},
                 {"TD JC QC KC AH", "2D 3H 4H 5H 6S", false},
                 {"TD JC QC KC AS", "3H 4H 5H 6H 8H", true},
                 {"3S 4S 5S 6S KS", "3H 4H 5H 6H AH", true},
                 {"4D 4C 4H 2S 2H", "5D 5C 5H 3S 3H", true},
                 {"2D 2C 2H 2S 9H", "3D 4D 5D 6D 7D", true}};
    for (const auto& [last, next, allowed] : cases)
        EXPECT_EQ(Trick{*cardsNamed(last)}.allows(*cardsNamed(next)), allowed) << next << " on " << last;
    EXPECT_FALSE(Trick{.first = true}.allows(*cardsNamed("3C")));
    EXPECT_TRUE(Trick{.first = true}.allows(*cardsNamed("3C 3D")));
    // From ten cards the penalty doubles, and with all 13 it triples.
    EXPECT_EQ((std::array{penalty(9), penalty(10), penalty(13)}), (std::array{9, 20, 39}));
}

}  // namespace rules::bigTwo
