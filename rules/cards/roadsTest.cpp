/*
 * Compares roads with small text pictures, and checks how far they are scrolled. runs() makes the
 * rounds from lengths of runs, the road functions place them, and picture() draws the cells. The
 * last test needs no picture, as it looks only at the two column numbers.
 */
#include "rules/cards/roads.h"

#include <gtest/gtest.h>

namespace rules {
namespace {

// Creates rounds from the lengths of runs: "a" and "b" alternate, and each wins as often as the next length says; 0 is
// a tie.
std::vector<std::string> runs(const std::vector<int>& lengths) {
    std::vector<std::string> winners;
    bool first = true;
    for (const int length : lengths) {
        if (length == 0) winners.emplace_back("tie");
        winners.insert(winners.end(), static_cast<std::size_t>(length), first ? "a" : "b");
        // A tie doesn't change sides, so {2, 0, 2} gives a, a, tie, b, b.
        if (length > 0) first = !first;
    }
    return winners;
}

// Draws a road as text, with a line for each row. A cell with ties shows their number.
std::string picture(const Road& road) {
    std::vector<std::string> rows;
    for (const auto& [row, column, winner, ties] : road.cells) {
        rows.resize(std::max(rows.size(), std::size_t(row) + 1));
        auto& line = rows[std::size_t(row)];
        // Lines grow only as far as their last cell, and gaps are filled with dots.
        line.resize(std::max(line.size(), std::size_t(column) + 1), '.');
        // The number has one digit, so a cell may have nine ties at most.
        line[std::size_t(column)] = ties > 0 ? char('0' + ties) : winner[0];
    }
    std::string all;
    for (const auto& line : rows) all += line + "/";
    return all;
}

TEST(Roads, TheBigRoadGivesEachRunAColumn) {
    // With {8, 8, 1} and six rows, the first run turns right in the bottom row up to column 2. The
    // second goes down column 1 to the row above, passes over that tail to column 3, and drops
    // there. In the last case, the run of two turns in the top row, so the last run starts one
    // column further right.
    const struct {
        const char* name;
        int rows;
        std::vector<int> runs;
        const char* picture;
    } cases[] = {
        {"no rounds", 6, {}, ""},
        {"ties before any win have a cell of their own", 7, {0, 0, 1}, "2a/"},
        {"later ties are counted on the last cell", 7, {2, 0, 0, 1}, "ab/2/"},
        {"a tail turns above an older one", 7, {9, 8}, "ab/ab/ab/ab/ab/abbb/aaa/"},
        {"and drops again where it can", 6, {8, 8, 1}, "aba/ab/ab/ab/abbb/aaab/"},
        {"a tail in the top row isn't overwritten", 6, {7, 6, 5, 4, 3, 2, 1}, "abababba/ababaa/ababb/abaa/abb/aa/"},
    };
    for (const auto& c : cases) EXPECT_EQ(picture(bigRoad(runs(c.runs), {c.rows, 21})), c.picture) << c.name;
    // runs() changes sides after each length above 0 and can't put a tie inside a run, so the
    // rounds are written out here.
    EXPECT_EQ(picture(bigRoad({"a", "tie", "a"}, {6, 21})), "1/a/") << "a tie doesn't end a run";
}

TEST(Roads, TheBeadRoadFillsColumnAfterColumn) { EXPECT_EQ(picture(beadRoad(runs({2, 0, 2}), {3, 5})), "ab/ab/t/"); }

TEST(Roads, ShiftToKeepTheLatestRoundInSight) {
    // In seven rows, the run of 40 begins in column 1, goes down seven cells and then 33 to the
    // right, up to column 34. That makes 35 columns, 14 more than fit. A tie afterwards scrolls
    // back to column 1, and a new run to its own column 2.
    const struct {
        const char* name;
        Road road;
        int excessColumns, scrolledOut;
    } cases[] = {
        {"thirty beads fit", beadRoad(runs({30}), {6, 5}), 0, 0},
        {"the next doesn't", beadRoad(runs({31}), {6, 5}), 1, 1},
        {"21 runs fit", bigRoad(runs(std::vector(21, 1)), {7, 21}), 0, 0},
        {"the next run doesn't", bigRoad(runs(std::vector(22, 1)), {7, 21}), 1, 1},
        {"a growing tail is followed", bigRoad(runs({1, 40}), {7, 21}), 14, 14},
        {"a tie goes back to where its run began", bigRoad(runs({1, 40, 0}), {7, 21}), 14, 1},
        {"and so does the next run", bigRoad(runs({1, 40, 1}), {7, 21}), 14, 2},
    };
    for (const auto& c : cases) {
        EXPECT_EQ(c.road.excessColumns, c.excessColumns) << c.name;
        EXPECT_EQ(c.road.scrolledOut, c.scrolledOut) << c.name;
    }
}

}  // namespace
}  // namespace rules
