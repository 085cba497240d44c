#include "client/widget/bonus/WheelRun.h"

#include <gtest/gtest.h>

#include <cmath>

namespace {

TEST(WheelRun, RestsInTheNamedSectorWheneverItIsNamed) {
    WheelRun run;
    for (const int namedAfter : {0, 30, 70, 71, 333})
        for (int sector = 0; sector < 15; ++sector) {
            SCOPED_TRACE(testing::Message() << "sector " << sector << " after " << namedAfter << " ticks");
            run.start();
            int ticks = 0;
            for (; run.turning() && ticks < 1000; ++ticks) {
                if (ticks == namedAfter) run.aim(sector);
                run.tick();
            }
            EXPECT_LT(std::abs(std::remainder(run.angle() - 24 * sector, 360)), 10.001);
            EXPECT_GE(ticks, std::max(70, namedAfter) + 69);
            // At full speed, the wheel finds any sector within 36 ticks, which are two turns.
            EXPECT_LE(ticks, std::max(70, namedAfter) + 70 + 36);
        }
}

}  // namespace
