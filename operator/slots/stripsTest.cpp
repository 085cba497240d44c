#include "operator/slots/strips.h"

#include <gtest/gtest.h>

namespace standin {
namespace {
TEST(SlotStrips, GiveBackTheSameShareInEveryGame) {
    for (const auto* spec : slots::all()) {
        SCOPED_TRACE(spec->id);
        const auto counts = balancedCounts(*spec);
        EXPECT_GT(expectedReturn(*spec, counts), 0.92);
        EXPECT_LT(expectedReturn(*spec, counts), 0.955);
        EXPECT_EQ(shuffledStrips(*spec, counts, 1), shuffledStrips(*spec, counts, 1));
        for (const auto& strip : shuffledStrips(*spec, counts, 1)) EXPECT_GE(strip.size(), 14u);
    }
}
}  // namespace
}  // namespace standin
