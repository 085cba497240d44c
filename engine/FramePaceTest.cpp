/*
 * Feeds the pace frames of one constant length and compares the sum of ticks, and the most in one
 * frame, with the expected numbers.
 */
#include "engine/FramePace.h"

#include <gtest/gtest.h>

namespace {

TEST(FramePace, KeepsTimeWithoutStutter) {
    const struct {
        const char* name;
        double framesPerSecond;
        int frames, ticks, mostAtOnce;
    } cases[] = {
        {"a display slightly too slow still gets one tick a frame", 59.1, 600, 600, 1},
        {"a display slightly too fast as well", 60.9, 600, 600, 1},
        {"twice the frames, the same time", 120, 1200, 600, 1},
        {"half the frames, the same time", 30, 300, 600, 2},
        {"an odd rate keeps time over a minute", 75, 4500, 3600, 1},
        {"a phone that slept for ten seconds catches up a quarter of one", .1, 1, 15, 15},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        FramePace pace;
        int total = 0, most = 0;
        for (int i = 0; i < c.frames; ++i) {
            // At 59.1 frames a second a frame lasts 60 / 59.1 = 1.015 ticks, near enough to count
            // as one. At 120 it lasts half a tick, and rounding gives 1, 0, 1, 0.
            const int ticks = pace.ticks(1 / c.framesPerSecond);
            total += ticks;
            most = std::max(most, ticks);
        }
        EXPECT_EQ(total, c.ticks);
        EXPECT_EQ(most, c.mostAtOnce);
    }
}

}  // namespace
