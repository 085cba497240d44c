#include "client/widget/casino/splitIntoChips.h"

#include <gtest/gtest.h>

namespace tables {
namespace {

struct SplitIntoChipsCase {
    const char* name;
    Money amount;
    std::vector<Money> stakes;
    std::string colours;  // the lowest first
};

const std::vector<Money> usual{100, 500, 1000, 5000, 10000, 50000, 100000};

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
            colours += chip.picture.substr(5);  // "chip_green"
        }
        EXPECT_EQ(colours, c.colours);
    }
}

TEST(SplitIntoChips, EndsWhateverTheAmount) {
    EXPECT_EQ(splitIntoChips(9'000'000'000'000'000, {1, 1, 1, 1, 1, 1}).size(), 200u);
}

}  // namespace
}  // namespace tables
