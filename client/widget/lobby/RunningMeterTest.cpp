#include "client/widget/lobby/RunningMeter.h"

#include <gtest/gtest.h>

namespace {

// What is shown when an amount is known, two seconds later, and one tick after that.
TEST(RunningMeter, ReachesEachAmountAndGoesOn) {
    const struct {
        Money first, step, next;  // `next` 0: the first amount stays
        Money at, after, then;
    } cases[] = {
        {1'000'000, 20, 0, 997'600, 1'000'000, 1'000'020},
        {1'000, 20, 0, -1'400, 1'000, 1'020},
        {1'000'000, 20, 1'012'000, 1'000'000, 1'012'000, 1'012'100},
        {1'000'000, 20, 999'000, 1'000'000, 999'040, 999'032},
        {50'000, 2, 50'119, 50'000, 50'000, 50'000},
        {9'000'000'000, 20, 9'000'012'000, 9'000'000'000, 9'000'012'000, 9'000'012'100},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.at);
        RunningMeter meter(c.first, c.step);
        if (c.next) meter.retarget(c.next);
        EXPECT_EQ(meter.shown(), c.at);
        for (int i = 0; i < 120; ++i) meter.tick();
        EXPECT_EQ(meter.shown(), c.after);
        meter.tick();
        EXPECT_EQ(meter.shown(), c.then);
    }
}

}  // namespace
