#include "client/screens/casino/Count.h"

#include <gtest/gtest.h>

namespace tables {
namespace {

struct Case {
    const char* name;
    Money win, refund;
    Count count;
};

const Case cases[] = {
    {"20 ticks for a round win", 1000, 0, {50, 50, 20}},
    {"parts of a unit are cut off on both ways", 30, 0, {2, 1, 15}},
    {"a small win moves nothing but the box until the end", 10, 0, {1, 0, 10}},
    {"stakes that are handed back come at once", 0, 500, {500, 500, 1}},
    {"and take a win along", 1000, 500, {550, 550, 3}},
    {"the smallest win", 1, 0, {1, 0, 1}},
    {"beyond 32 bits", 100'000'000'000, 0, {5'000'000'000, 5'000'000'000, 20}},
};

TEST(Count, EmptiesTheWinBox) {
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        const auto [fall, gain, ticks] = countOf(c.win, c.refund, {});
        EXPECT_EQ(fall, c.count.fall);
        EXPECT_EQ(gain, c.count.gain);
        EXPECT_EQ(ticks, c.count.ticks);
    }
}

}  // namespace
}  // namespace tables
