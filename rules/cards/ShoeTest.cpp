/*
 * Tests shuffling, stacking and burning, and which names are read as cards. `shuffled` draws on a
 * generator with a given seed, so every run sees the same shoes.
 */
#include "rules/cards/Shoe.h"

#include <gtest/gtest.h>

#include <map>
#include <random>

namespace rules {
namespace {

Shoe shuffled(int decks, unsigned seed = 1) {
    std::mt19937 engine(seed);
    return Shoe(decks, [&](int limit) { return static_cast<int>(engine() % static_cast<unsigned>(limit)); });
}

TEST(Shoe, HoldsEveryCardOnceADeckAlsoWhenItIsStacked) {
    Shoe shoe = shuffled(8);
    // Both nines are taken from the eight copies in the shoe, so the counts below stay at 8.
    shoe.stack(*cardsNamed("9S 9S TD"));
    std::map<std::string, int> counts;
    std::string first;
    while (shoe.cardsLeft() > 0) {
        const auto name = nameOf(shoe.draw());
        // Three names of two letters.
        if (first.size() < 6) first += name;
        ++counts[name];
    }
    EXPECT_EQ(first, "9S9STD");
    EXPECT_EQ(counts.size(), 52u);
    for (const auto& [name, count] : counts) EXPECT_EQ(count, 8) << name;
}

TEST(Shoe, AnyCardMayComeFirst) {
    std::map<std::string, int> counts;
    // 5200 shoes of 52 cards let each card come first about 100 times. The tolerance of 45 is some
    // four and a half standard deviations.
    for (unsigned seed = 0; seed < 5200; ++seed) ++counts[nameOf(shuffled(1, seed).draw())];
    EXPECT_EQ(counts.size(), 52u);
    for (const auto& [name, count] : counts) EXPECT_NEAR(count, 100, 45) << name;
}

TEST(Shoe, BurnsAsManyCardsAsTheTurnedOneShows) {
    for (const auto& [turned, count] : {std::pair{"AS", 1}, {"7H", 7}, {"TC", 10}, {"KD", 10}}) {
        Shoe shoe = shuffled(1);
        shoe.stack(*cardsNamed(turned));
        const Cards burnt = shoe.burn();
        EXPECT_EQ(nameOf(burnt.front()), turned);
        EXPECT_EQ(std::ssize(burnt), 1 + count) << turned;
        // Of 52 cards, the turned one and `count` more are gone.
        EXPECT_EQ(shoe.cardsLeft(), 51 - count) << turned;
    }
}

TEST(CardNames, AnythingElseIsNoCard) {
    // One bad name spoils the whole list, and names without a space between them are read as one.
    for (const auto* names : {"9S 1H", "10S", "9s", "lastHands", "9S5H"}) EXPECT_FALSE(cardsNamed(names)) << names;
}

}  // namespace
}  // namespace rules
