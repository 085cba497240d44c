/*
 * Checks signsBurst against a table of paid spins and free games, with one, two or five signs on
 * open and covered columns.
 */
#include "records/slots/games/slot_zelminor.h"

#include <gtest/gtest.h>

namespace slots::zelminor {
namespace {

TEST(GoldenSigns, Burst) {
    const struct {
        const char* name;
        Columns     onTop, covered;
        bool        inFree, burst;
    } cases[] = {{"one in a paid spin doesn't", {0, 1, 0, 0, 0}, {}, false, false},
                 {"two do", {0, 1, 0, 0, 1}, {}, false, true},
                 {"one is enough in a free game", {0, 1, 0, 0, 0}, {}, true, true},
                 {"but not on a covered column", {0, 1, 0, 0, 0}, {0, 1, 0, 0, 0}, true, false},
                 {"two on covered ones set off the others", {1, 1, 0, 0, 0}, {1, 1, 0, 0, 0}, true, true},
                 {"where all are covered, nothing is left to fill", {1, 1, 1, 1, 1}, {1, 1, 1, 1, 1}, true, false}};
    // EXPECT_EQ carries on after a failure, so one run shows every wrong case, each with its name.
    for (const auto& c : cases) EXPECT_EQ(signsBurst(c.onTop, c.covered, c.inFree), c.burst) << c.name;
}

}  // namespace
}  // namespace slots::zelminor
