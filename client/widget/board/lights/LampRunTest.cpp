/*
 * Runs the light without drawing it and compares its timing and last lamp with worked-out numbers.
 * `runToStop` ticks a run to its end and gathers what both tests look at.
 */
#include "client/widget/board/lights/LampRun.h"

#include <gtest/gtest.h>

namespace boards {
namespace {

struct Seen {
    int ticksToLaps = 0, firstStep = 0, slowSteps = 0, slowTicks = 0;
    LampRun::Light last{-1, -1};
};

Seen runToStop(LampRun& run) {
    Seen seen;
    // The limit ends the loop for a run that has no target.
    for (int tick = 1, slowSince = 0; tick < 1000 && run.running(); ++tick) {
        const auto events = run.tick();
        if (events.light && !seen.firstStep) seen.firstStep = tick;
        if (events.lapsDone) seen.ticksToLaps = tick;
        if (events.slowing && seen.slowSteps++ == 0) slowSince = tick;
        if (events.stopped) seen.slowTicks = tick - slowSince;
        // Ticks without a step carry no light, so the last one seen is kept.
        seen.last = events.light.value_or(seen.last);
    }
    return seen;
}

// Tries all pairs of start and target, including equal ones. The eleven slow steps span 2 + 3 +
// ... + 11 = 65 ticks, counted from the first of them.
TEST(LampRun, EndsOnEveryTargetFromEveryStart) {
    for (const auto& [rule, lamps] : {std::pair{gathering, 24}, {revving, 30}, {revving, 24}})
        for (int from = 0; from < lamps; ++from)
            for (int to = 0; to < lamps; ++to) {
                LampRun run(rule, lamps);
                run.startFrom(from);
                run.start();
                run.aim(to, LampRun::Stop::slowed);
                const Seen seen = runToStop(run);
                ASSERT_EQ(seen.last.head, to) << "from " << from;
                ASSERT_EQ(seen.last.trail, 0);
                ASSERT_EQ(seen.slowSteps, 11);
                ASSERT_EQ(seen.slowTicks, 65);

                // A sudden stop ends the run one lamp early: the lamp before the target is the last to be lit.
                run.resume();
                run.aim(from, LampRun::Stop::sudden);
                ASSERT_EQ((runToStop(run).last.head + 1) % lamps, from);
                ASSERT_FALSE(run.running());
            }
}

TEST(LampRun, TakesItsTimeBeforeItCanStop) {
    // While gathering speed, ten steps take 11 + 10 + ... + 2 = 65 ticks, then each takes one.
    // From lamp 23 of 24, the end is passed on steps 1 and 25, so 15 ticks remain: 80.
    const struct {
        const char* name;
        RunRule rule;
        int lamps, from, firstStep, ticksToLaps;
    } cases[] = {
        {"from the last lamp: ten steps in 65 ticks, then 15", gathering, 24, 23, 11, 80},
        {"from the first: 48 steps", gathering, 24, 0, 11, 103},
        {"66 ticks of flares, then 31 steps", revving, 30, 29, 3, 97},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        LampRun run(c.rule, c.lamps);
        run.startFrom(c.from);
        run.start();
        const Seen seen = runToStop(run);
        EXPECT_EQ(seen.firstStep, c.firstStep);
        EXPECT_EQ(seen.ticksToLaps, c.ticksToLaps);
        EXPECT_TRUE(run.running()) << "it stops without being aimed";
    }
}

}  // namespace
}  // namespace boards
