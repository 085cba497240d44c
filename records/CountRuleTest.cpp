/*
 * Checks the steps and the number of ticks that a rule gives for an amount, with cases at the
 * edges of rounding, for tiny and huge amounts, and for returned stakes.
 */
#include "records/CountRule.h"

#include <gtest/gtest.h>

TEST(CountRule, CountsTheWholeAmount) {
    // `cut` sets `least` to 0, so only the rule's own lower bound and the rounding keep `fall` at
    // 1: a win of 1 gives 5 hundredths, so `fall` is 1 and `gain` 0. `slot` takes 5 percent from
    // 200 on, and steps of 10 below: 219 gives 1095 hundredths, so 10 per tick, and the 22nd tick
    // takes the last 9.
    const CountRule cut{.percent = 5, .least = 0, .rounding = CountRule::roundsUp},
                    halfUp{.percent = 5, .rounding = CountRule::roundsToNearest}, slot{5, 200, 10};
    const struct {
        const char* name;
        CountRule   rule;
        Money       amount, atOnce;
        Count       count;
    } cases[] = {
        {"20 ticks for a round win", cut, 1000, 0, {50, 50, 20}},
        {"parts of a unit: `fall` is rounded up, `gain` down", cut, 30, 0, {2, 1, 15}},
        {"the balance gets a small win only at the end", cut, 10, 0, {1, 0, 10}},
        {"returned stakes are counted in one tick", cut, 0, 500, {500, 500, 1}},
        {"returned stakes make each step of a win larger", cut, 1000, 500, {550, 550, 3}},
        {"the smallest win", cut, 1, 0, {1, 0, 1}},
        {"beyond 32 bits", cut, 100'000'000'000, 0, {5'000'000'000, 5'000'000'000, 20}},
        {"half a unit is dropped, so the count takes a tick more", halfUp, 1250, 0, {62, 62, 21}},
        {"more than half a unit is rounded up", halfUp, 1251, 0, {63, 62, 20}},
        {"a step is at least 1 for the balance, too", halfUp, 7, 0, {1, 1, 7}},
        {"without fractions both steps are equal", slot, 219, 0, {10, 10, 22}},
        {"a small amount is counted in small steps", slot, 95, 0, {10, 10, 10}},
        {"a step is never 0, so the count ends", {1, 0, 0}, 40, 0, {1, 1, 40}},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        // The values are compared one by one, so a failure shows which of them is wrong.
        const auto [fall, gain, ticks] = c.rule.of(c.amount, c.atOnce);
        EXPECT_EQ(fall, c.count.fall);
        EXPECT_EQ(gain, c.count.gain);
        EXPECT_EQ(ticks, c.count.ticks);
    }
}
