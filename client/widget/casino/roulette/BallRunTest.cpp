/*
 * Runs the ball on the wheels of the real table records and checks where and when it comes to
 * rest. One test plays every pocket through push, throw and ticks, and the other asks `landingOf`
 * for single landings. A wheel keeps one `BallRun` for all its pockets, so a throw also has to
 * work from the state that the last one left.
 */
#include "client/widget/casino/roulette/BallRun.h"

#include "engine/motion/Random.h"

#include <gtest/gtest.h>

#include <cmath>
#include <numbers>

namespace tables {
namespace {

const WheelSpec& wheelOf(Name table) { return std::get<WheelSpec>(find(table)->show); }

TEST(BallRun, EndsInTheServersPocketWhereverItIsThrown) {
    seedRandom(1);
    for (const TableSpec* table : allWith<WheelSpec>()) {
        const auto& wheel = std::get<WheelSpec>(table->show);
        const double gap = 360. / double(wheel.pockets.size());
        BallRun run(wheel);
        for (std::size_t pocket = 0; pocket < wheel.pockets.size(); ++pocket) {
            SCOPED_TRACE(std::string(table->id) + " " + std::to_string(wheel.pockets[pocket]));
            int ticks = 0, dropped = 0, rested = 0;
            run.pushRing();
            run.throwTo(wheel.pockets[pocket]);
            // The limit of 3600 ticks ends the loop even if the ball never rests, and the check
            // for fewer than 900 then fails.
            for (; ticks < 60 * 60 && !rested; ++ticks) {
                const auto events = run.tick();
                dropped += events.dropped;
                rested += events.rested;
            }
            EXPECT_EQ(dropped, 1);
            EXPECT_LT(ticks, 15 * 60);
            for (int i = 0; i < 30; ++i) run.tick();  // time for the last small hops

            const auto [x, y] = run.ball();
            EXPECT_NEAR(std::hypot(x, y), wheel.rest, 0.01);
            // `atan2` counts from the right, so 90 more counts from the top. Without the ring's
            // own turn, the angle from its first pocket is left.
            const double onRing = std::atan2(y, x) * 180 / std::numbers::pi + 90 - run.ring().degrees();
            // `remainder` compares across the full circle: 359.995 degrees counts as -0.005.
            EXPECT_NEAR(std::remainder(onRing - double(pocket) * gap, 360), 0, 0.01);
        }
    }
}

struct BallRunCase {
    const char* name;
    Name table;
    std::size_t pocket;
    double ballOnRing, offset, seconds;
};

// Offsets are negative because the ball runs backwards. From 90 degrees, -90 is just a quarter
// turn. From 89 it would be too little, so a whole turn is added: -89 - 360 = -449.
const BallRunCase ballRunCases[] = {
    {"nine pockets at the least", "roulette_36", 0, 90, -90, 0.905},
    {"a little less than a quarter turn takes a whole one more", "roulette_36", 0, 89, -449, 2.57},
    {"a wheel of 25", "roulette_24", 0, 90, -90, 0.77},
    {"a wheel of 25, the long way", "roulette_24", 0, 89, -449, 1.895},
};

TEST(BallRun, TakesItsTimeByThePocketsThatItPasses) {
    for (const auto& c : ballRunCases) {
        SCOPED_TRACE(c.name);
        const auto [offset, seconds] = landingOf(wheelOf(c.table), c.pocket, c.ballOnRing);
        EXPECT_NEAR(offset, c.offset, 1e-9);
        EXPECT_NEAR(seconds, c.seconds, 1e-9);
    }
}

}  // namespace
}  // namespace tables
