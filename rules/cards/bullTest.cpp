/*
 * Checks the bull rules by counting the results of all hands of five, by laying out hands, and by
 * comparing hands in pairs. The count runs over the whole deck, while the other tests read their
 * hands from card names. The expected values are exact, so a change to any rule of counting or
 * comparing shows here.
 */
#include "rules/cards/bull.h"

#include <gtest/gtest.h>

#include <array>

namespace rules::bull {
namespace {

TEST(Bull, CountsEveryHand) {
    const Cards all = deck();
    std::array<int, 11> counted{};
    // Each index stays below the one before, so each set of five cards comes once: 2,598,960
    // hands, which is also the sum of the expected counts.
    for (std::size_t a = 0; a < all.size(); ++a)
        for (std::size_t b = 0; b < a; ++b)
            for (std::size_t c = 0; c < b; ++c)
                for (std::size_t d = 0; d < c; ++d)
                    for (std::size_t e = 0; e < d; ++e)
                        ++counted[std::size_t(bullOf(std::array{all[a], all[b], all[c], all[d], all[e]}))];
    EXPECT_EQ(counted, (std::array{872'128, 171'304, 168'096, 171'304, 168'096, 177'424, 168'096, 171'304, 168'096,
                                   171'304, 191'808}));
}

TEST(Bull, PutsTheTwoDecidingCardsLast) {
    for (const auto& [dealt, laid] :
         {std::pair{"7S 2S 9D 5C 3H", "2S 5C 3H 7S 9D"}, {"KS QS AS 2D 4D", "KS QS AS 2D 4D"}})
        EXPECT_EQ(laidOut(Five(*cardsNamed(dealt))), cardsNamed(laid));
}

TEST(Bull, ComparesBullsThenHighestCardsThenSuits) {
    const struct {
        const char *higher, *lower;
        int odds;
    } cases[] = {{"2S 3S 5S 4H 6H", "KS QS JS 4D 5D", 3}, {"2S 3S 5S 4H 5H", "KS QS JS 4D 4C", 2},
                 {"2S 3S 5S 4H 3H", "KS QS JS 4D 2D", 2}, {"2S 3S 5S 4H 2H", "KS QS JS 4D AD", 1},
                 {"KD 2S 8S AH 2H", "QS 3S 7S AD 2D", 1}, {"KH 2S 8S AH 2H", "KC 3S 7S AD 2D", 1},
                 {"2S 3S 5S 4H 7H", "KS QS AS 2D 4D", 1}};
    for (const auto& [higher, lower, odds] : cases) {
        const Cards one = *cardsNamed(higher), other = *cardsNamed(lower);
        EXPECT_EQ(factorAgainst(Five(other), Five(one)), odds) << higher;
        // The factor is positive if the second hand wins, and swapping the hands must only change
        // its sign.
        EXPECT_EQ(factorAgainst(Five(one), Five(other)), -odds) << higher;
    }
}

}  // namespace
}  // namespace rules::bull
