/*
 * Checks the strips of all listed records, and of five variants of one record, for their expected
 * return, their length and their repeatability. The checks are in expectFair, and the traces name
 * the record or variant that fails.
 */
#include "operator/slots/strips.h"

#include <gtest/gtest.h>

namespace standin {
namespace {
void expectFair(const slots::SlotSpec& spec) {
    const auto counts = balancedCounts(spec);
    // The return is a share of the bets here, not a percentage, and must lie between 0.93 and
    // 0.96.
    EXPECT_NEAR(expectedReturn(spec, counts), 0.945, 0.015);
    const auto strips = shuffledStrips(spec, counts, 1);
    EXPECT_EQ(strips, shuffledStrips(spec, counts, 1));
    for (const auto& strip : strips) EXPECT_GE(strip.size(), 14u);
}

TEST(SlotStrips, GiveBackTheSameShareInEveryGame) {
    for (const auto* spec : slots::all()) {
        SCOPED_TRACE(spec->id);
        expectFair(*spec);
    }
    const struct {
        const char* name;
        int award, multiplier;
        std::vector<std::vector<int>> wildReels;
        std::size_t symbols;
    } cases[] = {
        {"free games worth three times as much", 15, 3, {}, 13},
        {"two wild reels in free games", 10, 1, {{2, 4}}, 13},
        {"a wild reel that moves", 15, 1, {{1}, {2}, {3}, {4}, {5}}, 13},
        {"few symbols", 15, 2, {}, 9},
        {"no free games", 0, 1, {}, 11},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        expectFair(like(*slots::find("slot_velmoriad"), [&](slots::SlotSpec& spec) {
            spec.free.award = c.award;
            spec.free.multiplier = c.multiplier;
            spec.free.wildReels = c.wildReels;
            // Shortening the list drops symbols from its end, so those at the front stay in the
            // variant.
            spec.symbols.resize(c.symbols);
        }));
    }
}
}  // namespace
}  // namespace standin
