/*
 * Checks the evaluation of hands by exhaustive counts and by chosen comparisons. countHands()
 * walks through all hands of a given size and records how often each kind occurs and which
 * strengths differ. The comparisons cover what those counts can't: hands of seven cards, and hands
 * of three against five.
 */
#include "rules/cards/poker.h"

#include <gtest/gtest.h>

#include <functional>
#include <unordered_set>

namespace rules::poker {

struct HandCounts {
    std::array<int, 9> hands{};
    std::unordered_set<int> strengths{};
};

static HandCounts countHands(std::size_t size) {
    const Cards all = deck();
    HandCounts counts;
    Cards cards;
    // Takes cards in the order of the deck, so each hand comes once. All levels share `cards`;
    // each removes its card again before it tries the next.
    const std::function<void(std::size_t)> choose = [&](std::size_t from) {
        if (cards.size() == size) {
            const Hand hand = handOf(cards);
            ++counts.hands[std::size_t(hand.kind)];
            counts.strengths.insert(hand.strength());
            return;
        }
        for (; from < all.size(); ++from) {
            cards.push_back(all[from]);
            choose(from + 1);
            cards.pop_back();
        }
    };
    choose(0);
    return counts;
}

// Counts all hands of five cards, and of three. Counting all hands of seven takes too long for a test; when it was done
// once, it found the published 4,824 strengths.
TEST(Poker, MeetsThePublishedCounts) {
    const HandCounts five = countHands(5), three = countHands(3);
    EXPECT_EQ(five.hands, (std::array{1'302'540, 1'098'240, 123'552, 54'912, 10'200, 5'108, 3'744, 624, 40}));
    EXPECT_EQ(five.strengths.size(), 7'462u);
    EXPECT_EQ(three.hands, (std::array{18'304, 3'744, 0, 52, 0, 0, 0, 0, 0}));
    // 286 sets of three ranks, 13 * 12 = 156 pairs with a kicker, and 13 threes.
    EXPECT_EQ(three.strengths.size(), 455u);
}

TEST(Poker, RanksHandsByTheirBestFiveCards) {
    // The left hand must win. In the last two rows, a hand of three meets one of five: first its
    // king beats a queen, then it loses because it has no further kickers after the king.
    const char* falling[][2] = {
        {"TS JS QS KS AS 2H 3H", "9S TS JS QS KS AH AD"},
        {"AS 2S 3S 4S 5S KH KD", "AS AH AD AC KS KH KD"},
        {"7S 7H 7D 7C AS KH KD", "7S 7H 7D 7C KS KH KD"},
        {"4S 4H 4D AS AH KD KC", "4S 4H 4D KS KH QD QC"},
        {"9S 9H 9D 2S 2H 2D 3C", "2S 2H 2D AS AH KD QC"},
        {"2S 5S 6S 8S AS KH KD", "3S 5S 7S 8S KS AH AD"},
        {"2H 3S 4D 5C 6S AH AD", "AH 2S 3D 4C 5S 5H 5D"},
        {"9S 9H KD QC 2S 3H 5D", "9S 9H KD JC TS 3H 5D"},
        {"KS KH 9D 9C 3S 3H AD", "KS KH 9D 9C 3S 3H QD"},
        {"AS KH QD JC 9S 3H 2D", "AS KH QD JC 8S 7H 2D"},
        {"AS AH KD", "AC AD QS JH 9C"},
        {"AC AD KS 3H 2C", "AS AH KD"},
    };
    for (const auto& [higher, lower] : falling)
        EXPECT_GT(handOf(*cardsNamed(higher)).strength(), handOf(*cardsNamed(lower)).strength())
            << higher << " against " << lower;
    // The best five cards have equal ranks, so neither the suits nor the two lowest cards may
    // matter.
    EXPECT_EQ(handOf(*cardsNamed("AS KH QD JC 9S 3H 2D")).strength(),
              handOf(*cardsNamed("AD KC QS JH 9D 4S 2H")).strength());
}

}  // namespace rules::poker
