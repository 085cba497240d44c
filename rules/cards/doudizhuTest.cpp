#include "rules/cards/doudizhu.h"

#include "rules/cards/Card.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <map>
#include <set>

namespace rules::doudizhu {
namespace {

// "3334", with "b" and "r" for the jokers.
Names cardsLike(std::string_view ranks) {
    Names cards;
    std::map<char, int> taken;
    for (const char rank : ranks)
        cards.push_back(rank == 'b' ? "BJ" : rank == 'r' ? "RJ" : std::string{rank, "SHCD"[taken[rank]++]});
    return cards;
}

TEST(Doudizhu, KnowsEveryPlayByOneReading) {
    Names all = cardsLike("br");
    for (const Card card : deck()) all.push_back(nameOf(card));
    std::map<std::string_view, int> counted;
    std::set<std::string> different;
    for (const Play& play : playsOf(all)) {
        ++counted[play.type()];
        std::string held;
        for (const std::string& card : play.cards) held += card[0];
        std::ranges::sort(held);
        different.insert(held);
    }
    const std::map<std::string_view, int> known{
        {"单牌类型", 15},       {"对牌类型", 13},     {"三条类型", 13},    {"炸弹类型", 13},  {"火箭类型", 1},
        {"单连类型", 36},       {"对连类型", 52},     {"三带一单", 182},   {"三带一对", 156}, {"三连类型", 45},
        {"三连一单", 21'822},   {"三连一对", 2'939},  {"四带两单", 1'326}, {"四带两对", 858}, {"四连类型", 38},
        {"四连带两单", 99'772}, {"四连带两对", 3'630}};
    EXPECT_EQ(counted, known);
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

TEST(Doudizhu, SuggestsWhatSparesTheHandFirstAndTheBombLast) {
    const auto found = suggestions(cardsLike("55668888"), cardsLike("33"));
    ASSERT_EQ(found.size(), 4u);
    EXPECT_EQ(found.front().cards.front()[0], '5');
    EXPECT_TRUE(found.back().isBomb());
}

}  // namespace
}  // namespace rules::doudizhu
