#include "rules/cards/bull.h"

#include <gtest/gtest.h>

#include <array>

namespace rules::bull {
namespace {

TEST(Bull, CountsEveryHand) {
    const Cards all = deck();
    std::array<int, 11> counted{};
    for (std::size_t a = 0; a < all.size(); ++a)
        for (std::size_t b = 0; b < a; ++b)
            for (std::size_t c = 0; c < b; ++c)
                for (std::size_t d = 0; d < c; ++d)
                    for (std::size_t e = 0; e < d; ++e)
                        ++counted[std::size_t(bullOf(std::array{all[a], all[b], all[c], all[d], all[e]}))];
    EXPECT_EQ(counted, (std::array{872'128, 171'304, 168'096, 171'304, 168'096, 177'424, 168'096, 171'304, 168'096,
                                   171'304, 191'808}));
}

TEST(Bull, LetsTheBullThenTheHighestCardThenItsSuitWin) {
    for (const auto& [higher, lower] : {std::pair{"2S 3S 5S 4H 6H", "KS QS JS 4D 5D"},
                                        {"KD 2S 8S AH 2H", "QS 3S 7S AD 2D"},
                                        {"KH 2S 8S AH 2H", "KC 3S 7S AD 2D"},
                                        {"2S 3S 5S 4H 7H", "KS QS AS 2D 4D"}}) {
        const Cards one = *cardsNamed(higher), other = *cardsNamed(lower);
        EXPECT_TRUE(beats(Five(one), Five(other)) && !beats(Five(other), Five(one))) << higher;
    }
}

}  // namespace
}  // namespace rules::bull
