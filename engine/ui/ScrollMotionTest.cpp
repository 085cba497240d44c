/*
 * Runs whole swipes through the motion, from the touch to the last tick, and compares where they
 * come to rest. A second test shrinks the limits of a motion at rest.
 */
#include "engine/ui/ScrollMotion.h"

#include <gtest/gtest.h>

namespace {

struct ScrollMotionCase {
    const char* name;
    ScrollMotion::Limits limits;
    double from, drag, speed;  // the finger's speed when it is lifted, in units a tick
    double rests;
    int page, pages;
};

// Of 1780 units, 680 are visible. Pages are 690 long, so the last one is shorter.
constexpr ScrollMotion::Limits games{.reach = 1100, .window = 680, .page = 690, .stopsAtPages = true};
// Five pages fit the window, so one swipe may pass up to five.
constexpr ScrollMotion::Limits strip{.reach = 950, .window = 950, .page = 190, .stopsAtPages = true};
constexpr ScrollMotion::Limits message{.reach = 300, .window = 200, .page = 200, .elastic = false};

// Between pages 0 and 690 the middle is 345, so a drag of 200 falls back and one of 400 goes on.
// On the strip, 100 + 20 / (1 - 0.95) = 500 lies nearest to 570, which is page 3.
const ScrollMotionCase scrollMotionCases[] = {
    {"a short slow drag falls back to its page", games, 0, 200, 0, 0, 0, 3},
    {"a long slow drag goes on to the next", games, 0, 400, 0, 690, 1, 3},
    {"a quick flick turns the page however short", games, 0, 30, 5, 690, 1, 3},
    {"the quickest one turns a single page as wide as the window", games, 0, 100, 200, 690, 1, 3},
    {"the last page ends where the content does", games, 690, 300, 0, 1100, 2, 3},
    {"a flick back from it", games, 1100, -30, -5, 690, 1, 3},
    {"narrow pages pass by several at a time", strip, 0, 100, 20, 570, 3, 6},
    {"pulled beyond an edge it comes back", games, 0, -300, 0, 0, 0, 3},
    {"thrown against an edge it comes back", games, 1000, 50, 90, 1100, 2, 3},
    {"without elastic edges it stops there", message, 250, 400, 30, 300, 2, 3},
    {"without pages it glides where it likes", {.reach = 5000, .window = 100, .page = 100}, 0, 20, 10, 215, 2, 51},
    {"what fits doesn't move", {.reach = 0, .window = 100, .page = 100, .stopsAtPages = true}, 0, 80, 20, 0, 0, 1},
};

}  // namespace

TEST(ScrollMotion, ComesToRest) {
    for (const ScrollMotionCase& c : scrollMotionCases) {
        SCOPED_TRACE(c.name);
        ScrollMotion motion;
        motion.limits(c.limits);
        motion.jumpTo(c.from);
        // hold() notes the page where the swipe starts, so it must come after the jump and before
        // the drag.
        motion.hold();
        motion.drag(c.drag);
        motion.release(c.speed);
        int ticks = 0;
        while (motion.step() && ticks < 600) ++ticks;
        EXPECT_LT(ticks, 120) << "it takes too long";
        // Motions to a page end exactly on it. A free glide stops once it is slow, here near 215,
        // just short of the 220 it tends to.
        EXPECT_NEAR(motion.shownPosition(), c.rests, c.limits.stopsAtPages ? 0 : 6);
        EXPECT_EQ(motion.page(), c.page);
        EXPECT_EQ(motion.pages(), c.pages);
    }
}

TEST(ScrollMotion, StaysWithinLimitsThatShrink) {
    ScrollMotion motion;
    motion.limits(games);
    motion.jumpTo(1100);
    motion.limits({.reach = 200, .window = 680, .page = 690});
    EXPECT_EQ(motion.position(), 200);
    motion.limits({.reach = 0, .window = 680, .page = 690});
    EXPECT_EQ(motion.position(), 0);
    EXPECT_EQ(motion.pages(), 1);
}
