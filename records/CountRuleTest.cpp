#include "records/CountRule.h"

#include <gtest/gtest.h>

TEST(CountRule, EmptiesWhatIsCounted) {
    const CountRule cut{.percent = 5, .least = 0, .rounding = CountRule::roundsUp},
                    halfUp{.percent = 5, .rounding = CountRule::roundsToNearest}, slot{5, 200, 10};
    const struct {
        const char* name;
        CountRule   rule;
        Money       amount, atOnce;
        Count       count;
    } cases[] = {
        {"20 ticks for a round win", cut, 1000, 0, {50, 50, 20}},
        {"parts of a unit are cut off on both ways", cut, 30, 0, {2, 1, 15}},
        {"a small win moves nothing but the box until the end", cut, 10, 0, {1, 0, 10}},
        {"stakes that are handed back come at once", cut, 0, 500, {500, 500, 1}},
        {"and take a win along", cut, 1000, 500, {550, 550, 3}},
        {"the smallest win", cut, 1, 0, {1, 0, 1}},
        {"beyond 32 bits", cut, 100'000'000'000, 0, {5'000'000'000, 5'000'000'000, 20}},
        {"half a unit stays in the box, which takes a tick more", halfUp, 1250, 0, {62, 62, 21}},
        {"more than half leaves it", halfUp, 1251, 0, {63, 62, 20}},
        {"the least step reaches the balance", halfUp, 7, 0, {1, 1, 7}},
        {"a whole step moves both alike", slot, 219, 0, {10, 10, 22}},
        {"below the threshold by the small step", slot, 95, 0, {10, 10, 10}},
        {"a jackpot of 40 still ends", {1, 0, 0}, 40, 0, {1, 1, 40}},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        const auto [fall, gain, ticks] = c.rule.of(c.amount, c.atOnce);
        EXPECT_EQ(fall, c.count.fall);
        EXPECT_EQ(gain, c.count.gain);
        EXPECT_EQ(ticks, c.count.ticks);
    }
}
