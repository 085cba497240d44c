/*
 * Tests the search for plays on a full deck, the order in which plays may follow each other, and
 * the ranking of suggestions. The first test compares counts for each shape of play and also looks
 * for duplicates. The others build small hands with cardsLike(), which needs only ranks.
 */
#include "rules/cards/doudizhu.h"

#include "rules/cards/Card.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <array>
#include <map>
#include <set>

namespace rules::doudizhu {
namespace {

// Cards with these ranks, such as "3334"; "b" and "r" are the jokers.
CardNames cardsLike(std::string_view ranks) {
    CardNames cards;
    std::map<char, int> taken;
    // Equal ranks get the suits in turn, so "33" becomes "3S" and "3H". A rank can occur four
    // times at most.
    for (const char rank : ranks)
        cards.push_back(rank == 'b' ? "BJ" : rank == 'r' ? "RJ" : std::string{rank, "SHCD"[taken[rank]++]});
    return cards;
}

TEST(Doudizhu, FindsEveryPlayOnce) {
    CardNames all = cardsLike("br");
    for (const Card card : deck()) all.push_back(nameOf(card));
    // Counts the plays by how many cards are equal, whether there are several consecutive values, and what is attached.
    std::map<std::array<int, 3>, int> counted;
    std::set<std::string> different;
    for (const Play& play : playsOf(all)) {
        ++counted[{play.same, play.length > 1, play.attached}];
        std::string held;
        // Only the first character of a name is kept, so plays that differ in suits alone become
        // equal.
        for (const std::string& card : play.cards) held += card[0];
        std::ranges::sort(held);
        different.insert(held);
    }
    // Runs can have 5 to 12 of the 12 values up to the ace, which gives 8 + 7 + ... + 1 = 36.
    // Pairs stop at ten values because of the limit of 20 cards: 10 + 9 + ... + 3 = 52.
    const std::map<std::array<int, 3>, int> known{
        {{1, 0, 0}, 15},  {{1, 1, 0}, 36 + 1},  // 36 runs, and the rocket
        {{2, 0, 0}, 13},  {{2, 1, 0}, 52},     {{3, 0, 0}, 13},     {{3, 0, 1}, 182},  {{3, 0, 2}, 156},
        {{3, 1, 0}, 45},  {{3, 1, 1}, 21'822}, {{3, 1, 2}, 2'939},  {{4, 0, 0}, 13},   {{4, 0, 1}, 1'326},
        {{4, 0, 2}, 858}, {{4, 1, 0}, 38},     {{4, 1, 1}, 99'772}, {{4, 1, 2}, 3'630}};
    EXPECT_EQ(counted, known);
    // This is also the sum of the counts above, so no two plays consist of the same ranks.
    EXPECT_EQ(different.size(), 130'911u);
}

TEST(Doudizhu, LetsOnlyAHigherPlayOfItsKindOrABombFollow) {
    const struct {
        const char *cards, *last;
        bool follows;
    } cases[] = {
        {"2", "A", true},       {"b", "2", true},          {"K", "K", false},        {"44", "3", false},
        {"4443", "333A", true}, {"44455", "333A", false},  {"45678", "34567", true}, {"456789", "34567", false},
        {"JQKA2", "", false},   {"3333", "TJQKA", true},   {"3333", "4444", false},  {"br", "2222", true},
        {"2222", "br", false},  {"555534", "4444", false}, {"34", "", false},        {"", "", false}};
    for (const auto& [cards, last, follows] : cases)
        EXPECT_EQ(mayFollow(cardsLike(cards), cardsLike(last)), follows) << cards << " after " << last;
}

TEST(Doudizhu, SuggestsTheLeastHarmfulPlayFirstAndBombsLast) {
    const auto found = suggestions(cardsLike("55668888"), cardsLike("33"));
    // The pairs of 5s, 6s and 8s beat the 3s, at costs of -2, -1 and 17, and so does the bomb.
    ASSERT_EQ(found.size(), 4u);
    EXPECT_EQ(found.front().cards.front()[0], '5');
    EXPECT_TRUE(found.back().isBomb());
}

}  // namespace
}  // namespace rules::doudizhu
