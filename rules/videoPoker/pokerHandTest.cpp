#include "rules/videoPoker/pokerHand.h"

#include <gtest/gtest.h>

#include <array>

namespace rules::videoPoker {
namespace {

std::string namesAt(const Cards& cards, Places places) {
    std::string names;
    for (std::size_t i = 0; i < cards.size(); ++i)
        if (places[i]) names += (names.empty() ? "" : " ") + nameOf(cards[i]);
    return names;
}

TEST(PokerHand, MeetsThePublishedCountsOfFiveCards) {
    const Cards all = deck();
    std::array<int, 10> counts{};
    for (std::size_t a = 0; a < 52; ++a)
        for (std::size_t b = 0; b < a; ++b)
            for (std::size_t c = 0; c < b; ++c)
                for (std::size_t d = 0; d < c; ++d)
                    for (std::size_t e = 0; e < d; ++e) {
                        const Card five[] = {all[a], all[b], all[c], all[d], all[e]};
                        ++counts[std::size_t(pokerHand(five).hand)];
                    }
    EXPECT_EQ(counts, (std::array{2'062'860, 337'920, 123'552, 54'912, 10'200, 5'108, 3'744, 624, 36, 4}));
}

TEST(PokerHand, TakesTheBestOfSeven) {
    using enum PayingHand;
    const struct {
        const char *cards, *winning;
        PayingHand hand;
        int threeOf = 0;
    } cases[] = {
        {"2S 2H 9S 9D KC KD AS", "9S 9D KC KD", twoPairs},
        {"AS 2H 3S 3D 4C 5D KS", "AS 2H 3S 4C 5D", straight},
        {"AS 2H 3S 4C 5D 6D 7H", "3S 4C 5D 6D 7H", straight},
        {"QS KH AS 2D 3C 8D 9S", "", nothing},
        {"2H 5H 6H 7H 8S 9H AH", "5H 6H 7H 9H AH", flush},
        {"4S 4H 4D AS AH AD 9C", "4S 4H AS AH AD", fullHouse, 1},
        {"3S 3H 3D 5S 5H QD QC", "3S 3H 3D QD QC", fullHouse, 3},
        {"7S 7H 7D 7C KS KH KD", "7S 7H 7D 7C", fourOfAKind},
        {"9S TS JS QS KS AH 2S", "9S TS JS QS KS", straightFlush},
        {"9S TS JS QS KS AS 2S", "TS JS QS KS AS", royalFlush},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.cards);
        const Cards cards = *cardsNamed(c.cards);
        const MadeHand made = pokerHand(cards);
        EXPECT_EQ(made.hand, c.hand);
        EXPECT_EQ(namesAt(cards, made.cards), c.winning);
        EXPECT_EQ(made.threeOf, c.threeOf);
    }
}

TEST(PokerHand, SuggestsWhatAPlayerWouldKeep) {
    const struct {
        const char *why, *cards, *kept;
    } cases[] = {
        {"four to a royal beat a flush", "TS JS QS KS 2S", "TS JS QS KS"},
        {"but not a straight flush", "TS JS QS KS 9S", "TS JS QS KS 9S"},
        {"a paying pair beats four to a flush", "JS JH 2S 5S 8S", "JS JH"},
        {"four to a flush beat a low pair", "8S 8H 2S 5S JS", "8S 2S 5S JS"},
        {"a low pair beats an open straight", "5S 5H 6D 7C 8S", "5S 5H"},
        {"an open straight beats an honour", "5S KH 6D 7C 8S", "5S 6D 7C 8S"},
        {"nothing is worth keeping", "2S 4H 7D 9C TS", ""},
    };
    for (const auto& c : cases) {
        const Cards cards = *cardsNamed(c.cards);
        EXPECT_EQ(namesAt(cards, suggestedHolds(cards)), c.kept) << c.why;
    }
}

}  // namespace
}  // namespace rules::videoPoker
