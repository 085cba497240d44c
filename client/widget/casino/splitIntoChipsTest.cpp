/*
 * Checks both ways of splitting an amount with small sums that can be followed by hand. For
 * `splitIntoChips` the colours and their order count, for `splitWithTakeBack` the number of chips
 * of each value. The last test gives both an amount far beyond what a stack may hold.
 */
#include "client/widget/casino/splitIntoChips.h"

#include <gtest/gtest.h>

namespace tables {
namespace {

struct SplitIntoChipsCase {
    const char* name;
    Money amount;
    std::vector<Money> stakes;
    std::string colours;  // from the lowest chip to the topmost
};

const std::vector<Money> usual{100, 500, 1000, 5000, 10000, 50000, 100000};

// With the usual stakes, 630 is a green of 500, a yellow of 100, and 30 in a red and a blue. In
// the last case green is worth 50 and yellow 100, but green still comes first, so 150 is three
// greens.
const SplitIntoChipsCase splitIntoChipsCases[] = {
    {"the largest lie lowest, and two fixed values fill up", 630, usual, "green yellow red blue"},
    {"below the smallest chip nothing is shown", 3, usual, ""},
    {"nothing", 0, usual, ""},
    {"without a seventh stake there is no sky chip", 100000, {100, 500, 1000, 5000, 10000, 50000}, "black black"},
    {"a stake of 0 is passed over", 700, {100, 0, 0, 0, 0, 0}, "yellow yellow yellow yellow yellow yellow yellow"},
    {"colours keep their order where values don't rise", 150, {100, 50, 1000, 5000, 10000, 50000}, "green green green"},
};

TEST(SplitIntoChips, ShowsTheAmountInTheTablesColours) {
    for (const auto& c : splitIntoChipsCases) {
        SCOPED_TRACE(c.name);
        std::string colours;
        for (const auto& chip : splitIntoChips(c.amount, c.stakes)) {
            if (!colours.empty()) colours += ' ';
            colours += chip.picture.substr(5);  // leaves out "chip_"
        }
        EXPECT_EQ(colours, c.colours);
    }
}

TEST(SplitIntoChips, TakesALargeChipBackWhereSmallOnesFitBetter) {
    const std::vector<Money> coarse{100, 500, 1000, 5000, 10000, 100000}, fine{20, 50, 100, 500, 1000, 5000};
    // For 2675, the rest of 675 beside two chips of 1000 covers a green, so both stay. As 175 is
    // no multiple of 100, no green is laid, but six yellows and three chips of 25. For 1050, the
    // rest of 50 fits no yellow, so the 1000 is taken back.
    const struct {
        Money amount;
        const std::vector<Money>& stakes;
        // A map leaves the order in the stack out of the comparison.
        std::map<Money, int> chips;  // how many of each value
    } cases[] = {{2675, coarse, {{1000, 2}, {100, 6}, {25, 3}}},
                 {1050, coarse, {{100, 10}, {25, 2}}},
                 {600, coarse, {{500, 1}, {100, 1}}},
                 {130, fine, {{50, 1}, {20, 4}}},
                 {160, fine, {{100, 1}, {20, 3}}},
                 {-5, fine, {}}};
    for (const auto& c : cases) {
        std::map<Money, int> chips;
        for (const auto& chip : splitWithTakeBack(c.amount, c.stakes)) ++chips[chip.value];
        EXPECT_EQ(chips, c.chips) << c.amount;
    }
}

TEST(SplitIntoChips, LimitsTheNumberOfChips) {
    // One function limits a count found by division, the other a loop that takes off 1 at a time.
    EXPECT_EQ(splitWithTakeBack(9'000'000'000'000'000, {1, 1, 1, 1, 1, 1}).size(), 200u);
    EXPECT_EQ(splitIntoChips(9'000'000'000'000'000, {1, 1, 1, 1, 1, 1}).size(), 200u);
}

}  // namespace
}  // namespace tables
