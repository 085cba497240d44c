/*
 * Tests the calculations behind the races without drawing anything. Whole races are run tick by
 * tick or step by step, and the tests check who is in front, when events come and how the race
 * ends. Where many random races are run, the generator is seeded first, so that a failure can be
 * repeated.
 */
#include "client/widget/board/races/FrogRun.h"
#include "client/widget/board/races/Pond.h"
#include "client/widget/board/races/RaceRun.h"
#include "engine/motion/Random.h"

#include <gtest/gtest.h>
#include <algorithm>
#include <set>

namespace boards {
namespace {

// Lists the racers' numbers from the foremost to the hindmost. Racers with the same x may come in
// either order.
std::vector<int> fieldOf(const RaceRun& run) {
    std::vector<int> order{1, 2, 3, 4, 5, 6};
    std::ranges::sort(order, std::greater{}, [&](int number) { return run.racers[std::size_t(number - 1)].x; });
    return order;
}

TEST(RaceRun, TheServersFirstAndSecondCrossTheLineInThisOrderAfterOthersHaveLed) {
    seedRandom(1);
    int races = 0, changed = 0;
    for (const Name kind : raceKinds)
        for (int i = 0; i < 6 * 5 * 6 * 4; ++i) {
            const int first = i % 6 + 1;
            // The second racer is 1 to 5 places after the first, counted in a circle, so it is
            // never the same one: first 6 gives 1 to 5. The extra racer may equal a placed one.
            // 180 values of `i` cover all combinations, and each comes four times with other
            // hints.
            const Placing placing{first, (first + i / 6 % 5) % 6 + 1, i / 30 % 6 + 1};
            RaceRun run(kind, placing, {randomBelow(7), randomBelow(7), randomBelow(7)});
            std::set<int> leaders;
            std::vector<int> atLine;
            for (int ticks = 0; !run.tick().over; ++ticks) {
                // Keeps a race that never ends from hanging the test.
                ASSERT_LT(ticks, 420);
                const auto field = fieldOf(run);
                leaders.insert(field[0]);
                // Before the last leg the finish line is far beyond the right edge, so no racer
                // can reach it too early.
                if (atLine.empty() && run.racers[std::size_t(field[0] - 1)].x >= run.finishLine()) atLine = field;
            }
            // The order is checked at the line and again at the end. The check of the size comes
            // first, because `atLine` is empty if nobody has crossed the line.
            for (const auto& field : {atLine, fieldOf(run)})
                ASSERT_TRUE(field.size() > 1 && field[0] == placing.first && field[1] == placing.second) << kind << i;
            ++races;
            changed += leaders.size() > 1;
        }
    EXPECT_GT(changed, races * 9 / 10);
}

TEST(RaceRun, KeepsItsTimetable) {
    RaceRun run("jackpot", {1, 2}, {});
    std::vector<std::pair<int, std::string>> reported;
    for (RaceRun::Events events; !events.over;) {
        events = run.tick();
        const std::pair<bool, const char*> named[] = {{events.announced, "announced"}, {events.rush, "rush"},
                                                      {events.scene, "scene"},         {events.finishLeg, "last leg"},
                                                      {events.guestGone, "left"},      {events.over, "over"}};
        // The time is the number of ticks in which the track has scrolled, so the ticks of the
        // start, before it moves, don't count.
        for (const auto& [comes, name] : named)
            if (comes) reported.emplace_back(int(run.scrolled / RaceRun::trackSpeed), name);
    }
    const decltype(reported) expected{{170, "announced"}, {200, "rush"}, {270, "scene"},
                                      {272, "last leg"},  {364, "left"}, {369, "over"}};
    EXPECT_EQ(reported, expected);
    // The track scrolls for 97 ticks after the last leg begins: 3238 - 97 * 24.5 = 861.5. So the
    // line stays in sight, short of the edge at 900.
    EXPECT_EQ(run.finishLine(), 861.5);
}

TEST(FrogRun, OnlyTheWinnerReachesTheLineAndNeverSinks) {
    seedRandom(2);
    for (int i = 0; i < 5000; ++i) {
        const int winner = i % 5 + 1;
        const bool oneSinks = i % 2;
        // The cycles of 5, 2 and 3 have no common factor, so every 30 races cover all
        // combinations.
        FrogRun run(winner, oneSinks, i % 3 ? 15 : 30);
        for (int steps = 0; run.step(); ++steps) ASSERT_LT(steps, 200);
        int sunk = 0;
        for (int number = 1; const FrogRun::Frog& frog : run.frogs) {
            // The frogs run towards smaller x, so the winner alone must end at 138 or less.
            ASSERT_EQ(frog.x <= 138, number++ == winner) << i;
            if (frog.state != FrogRun::Frog::sinks) continue;
            ASSERT_FALSE(frog.hasRested) << i;
            ++sunk;
        }
        ASSERT_EQ(sunk, oneSinks) << i;
    }
}

TEST(Pond, TheOutsiderIsTheFirstWithTheHighestOdds) {
    EXPECT_EQ(outsiderOf({{"1", 2}, {"2", 5}, {"3", 5}, {"4", 3}, {"5", 4}}), 2);
    // 2.5 counts as 2 once it is the highest, so 2.8 beats it. That counts as 2 as well, so 2.3
    // beats it in turn.
    EXPECT_EQ(outsiderOf({{"1", 2.5}, {"2", 2.8}, {"3", 2.3}, {"4", 1}, {"5", 1}}), 3);
}

}  // namespace
}  // namespace boards
