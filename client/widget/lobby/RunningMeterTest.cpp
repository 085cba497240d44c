/*
 * Checks how the jackpot meters count between two polls, with loops of ticks in place of a running
 * clock. 60 ticks make a second, so the meter's usual lead before the first amount is 120 ticks.
 * Tests in which the size of a later step matters set the poll interval in the shared `global`
 * first.
 */
#include "client/widget/lobby/RunningMeter.h"

#include <gtest/gtest.h>

namespace {

// In each case, `atFirst`, `afterTwoSeconds` and `oneTickLater` are the amounts shown at first, two seconds later, and
// one tick after that.
TEST(RunningMeter, ReachesTheFirstAmountAndGoesOn) {
    // The lead is 120 steps of at most 20, so 1'000'000 begins at 1'000'000 - 2'400. For 1'200,
    // the step is 1'200 / 120 = 10 instead of 20, which makes the count begin at 0.
    const struct {
        Money amount, step, atFirst, afterTwoSeconds, oneTickLater;
    } cases[] = {
        {1'000'000, 20, 997'600, 1'000'000, 1'000'020},
        {1'200, 20, 0, 1'200, 1'210},
        {0, 20, 0, 0, 0},
        {9'000'000'000, 20, 8'999'997'600, 9'000'000'000, 9'000'000'020},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.amount);
        RunningMeter meter(c.amount, c.step);
        EXPECT_EQ(meter.shown(), c.atFirst);
        for (int i = 0; i < 120; ++i) meter.tick();
        EXPECT_EQ(meter.shown(), c.afterTwoSeconds);
        meter.tick();
        EXPECT_EQ(meter.shown(), c.oneTickLater);
    }
}

TEST(RunningMeter, NeverExceedsTheServersAmountHoweverRarelyItReplies) {
    for (const int seconds : {5, 600}) {
        SCOPED_TRACE(seconds);
        global.interval = seconds * 1000;
        RunningMeter meter(1'000'000, 20);
        // This lifts the count from 997'600 to the former target, 1'000'000, and spreads the
        // remaining 4'000'000 over the ticks until the next poll: 300 for 5 seconds, 36'000 for
        // 600.
        meter.retarget(5'000'000);
        for (int i = 0; i < seconds * ticksPerSecond; ++i) meter.tick();
        EXPECT_LE(meter.shown(), 5'000'000);
        EXPECT_GT(meter.shown(), 4'900'000);
    }
}

TEST(RunningMeter, GrowsAllTheTimeHoweverSlowlyItsJackpotDoes) {
    global.interval = 5'000;
    RunningMeter meter(1'000'000, 20);
    for (int i = 0; i < 120; ++i) meter.tick();
    meter.retarget(1'000'240);
    for (int i = 0; i < 150; ++i) meter.tick();
    // The step is 240 / 300 = 0.8, so half of the 300 ticks add 120. A step in whole units would
    // be 0 here.
    EXPECT_NEAR(double(meter.shown()), 1'000'120, 1);
}

// While a game covers the lobby, the meter doesn't count. The game shows each amount of the server.
TEST(RunningMeter, ShowsNoLessThanTheGameFromWhichThePlayerComesBack) {
    const struct {
        const char* name;
        std::vector<Money> duringGame;
        Money afterwards;
        Money atOnce, withNextAmount;
    } cases[] = {
        {"a short game", {}, 1'000'900, 1'000'000, 1'000'900},
        {"a long one", {1'000'600, 1'001'200}, 1'001'800, 1'001'200, 1'001'800},
        {"somebody wins the jackpot meanwhile", {1'000'600, 200'000}, 200'600, 200'000, 200'600},
        {"somebody wins it just then", {1'000'600}, 200'000, 1'000'600, 200'000},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        RunningMeter meter(1'000'000, 2);
        // Half of the lead has passed, and the meter stands at 999'880. In the first case,
        // comeBack must therefore lift it to 1'000'000 by itself.
        for (int i = 0; i < 60; ++i) meter.tick();
        for (const Money amount : c.duringGame) meter.retarget(amount);
        meter.comeBack();
        EXPECT_EQ(meter.shown(), c.atOnce);
        meter.retarget(c.afterwards);
        EXPECT_EQ(meter.shown(), c.withNextAmount);
    }
}

// Tiles on other pages of the list don't count.
TEST(RunningMeter, FollowsItsJackpotWhileNoTileShowsIt) {
    global.interval = 5'000;
    RunningMeter meter(1'000'000, 2);
    // Without ticks, each call lifts the count to the amount before. The last amount is 1'071'400,
    // and the meter then stands at 1'070'800, just within the tolerance.
    for (Money amount = 1'000'000; amount < 1'072'000; amount += 600) meter.retarget(amount);
    EXPECT_NEAR(double(meter.shown()), 1'071'400, 600);
}

template <class Meter>
void fallsOnlyToASmallerAmount(Meter meter) {
    global.interval = 5'000;
    for (const Money growth : {0, 35, 1'650, 6'000}) {
        SCOPED_TRACE(growth);
        Money amount = 1'000'000, seen = 0;
        for (int poll = 0; poll < 20; ++poll) {
            meter.retarget(std::nullopt);  // a reply without an amount
            meter.retarget(amount += growth);
            // The rounds last from 290 to 309 ticks instead of the expected 300, so that replies
            // come too early as well as too late.
            for (int tick = 0; tick < 290 + poll; ++tick) {
                EXPECT_GE(meter.shown(), seen);
                seen = meter.shown();
                meter.tick();
            }
            // RestartingMeter can run ahead: 309 ticks of 20 from 2'400 below the amount end 3'780
            // above it. RunningMeter can lag: when it climbs from 900'000 to 1'006'000, 290 of 300
            // ticks leave it about 3'530 short.
            EXPECT_NEAR(double(meter.shown()), double(amount), 4'000);
        }
        meter.retarget(900'000);
        // RunningMeter falls to 900'000 itself, but RestartingMeter to 897'600, so the test can't
        // ask for equality.
        EXPECT_LE(meter.shown(), 900'000);
    }
}

TEST(RunningMeter, FallsOnlyIfTheServerSendsASmallerAmount) {
    fallsOnlyToASmallerAmount(RunningMeter(1'000'000, 20));
    fallsOnlyToASmallerAmount(RestartingMeter(20));
}

}  // namespace
