/*
 * Checks bets on three dice, four coins and a number from 1 to 4 against tables of expected
 * results. The first test runs every throw of a game through winningOdds, adds up what comes back,
 * and compares the sum, the number of wins and the top odds from oddsOf with the table's row. The
 * second looks at single throws, where the amount for a stake of 100 also shows how a win is
 * rounded.
 */
#include "rules/dice/bets.h"

#include <gtest/gtest.h>

namespace rules::dice {
namespace {

TEST(DiceBets, GiveBackWhatThePublishedTablesSay) {
    // These hold 6 * 6 * 6 = 216, 2 * 2 * 2 * 2 = 16 and 4 throws. The rows below refer to the
    // lists without copying them, so the lists must outlive the table.
    const auto dice = allThrows(3, 6), coins = allThrows(4, 2), numbers = allThrows(1, 4);
    const struct {
        const char* area;
        const std::vector<Throw>& throws;
        const char* odds;  // the highest odds that the area pays
        int wins;
        double returned;  // the sum paid back over all throws, for a stake of 1 each
    } cases[] = {
        {"bigsmall_s", dice, "1:1", 105, 210},
        {"bigsmall_b", dice, "1:1", 105, 210},
        {"single_4", dice, "3:1", 91, 199},
        {"two_dice_26", dice, "5:1", 30, 180},
        {"double_1", dice, "10:1", 16, 176},
        {"triple_6", dice, "180:1", 1, 181},
        {"any_triple", dice, "30:1", 6, 186},
        {"three_total_4", dice, "60:1", 3, 183},
        {"three_total_5", dice, "30:1", 6, 186},
        {"three_total_6", dice, "17:1", 10, 180},
        {"three_total_7", dice, "12:1", 15, 195},
        {"three_total_8", dice, "8:1", 21, 189},
        {"three_total_9", dice, "6:1", 25, 175},
        {"three_total_10", dice, "6:1", 27, 189},
        {"three_total_11", dice, "6:1", 27, 189},
        {"three_total_14", dice, "12:1", 15, 195},
        {"three_total_17", dice, "60:1", 3, 183},
        {"even_number", coins, "0.96:1", 8, 16 * .98},
        {"odd_number", coins, "0.96:1", 8, 16 * .98},
        {"triple_white", coins, "2.6:1", 4, 16 * .9},
        {"triple_red", coins, "2.6:1", 4, 16 * .9},
        {"all_white", coins, "12:1", 1, 16 * .8125},
        {"double_double", coins, "1.5:1", 6, 16 * .9375},
        {"all_red", coins, "12:1", 1, 16 * .8125},
        {"fan_3", numbers, "3:1", 1, 4 * .9625},
        {"kwok_14", numbers, "1:1", 2, 4 * .975},
        {"nim_42", numbers, "2:1", 1, 4 * .975},
        {"nga_231", numbers, "1:2", 2, 4 * .9875},
        {"sam_124", numbers, "1:3", 3, 4 * .9875},
        {"face_2", numbers, "3:1", 1, 4 * .9625},
        {"faces_13", numbers, "1:1", 2, 4 * .975},
    };
    // For example, sam_124 wins 0.95 / 3 of the stake, which is exactly 1'900 here. On a stake of
    // 100 the win is cut to 31, and such cuts would spoil the sums.
    constexpr std::int64_t stake = 6'000;  // every win on this stake is a whole number
    for (const auto& c : cases) {
        SCOPED_TRACE(c.area);
        int wins = 0;
        std::int64_t returned = 0;
        for (const Throw& thrown : c.throws)
            if (const auto odds = winningOdds(c.area, thrown)) {
                // Odds of zero give back only the stake. That is no win, but it belongs in the
                // sum: nim_42 returns 2.9 for its win and 1 for its other paying throw, together
                // 3.9 = 4 * .975.
                wins += odds->hundredths > 0;
                returned += stake + odds->winOn(stake);
            }
        EXPECT_EQ(wins, c.wins);
        EXPECT_NEAR(double(returned) / stake, c.returned, 1e-9);
        // The list must end with the highest odds. The text doesn't show what is deducted from a
        // win: nim_42 reads 2:1 but wins 1.9 times the stake.
        EXPECT_EQ(oddsOf(c.area, c.throws).back().text(), c.odds);
    }
}

// The sums above are equal for a bet and its opposite, so this checks single throws.
TEST(DiceBets, WinOnTheThrowsThatTheyName) {
    const struct {
        const char* area;
        Throw thrown;
        std::int64_t back;  // the amount paid back for a stake of 100
    } cases[] = {
        {"bigsmall_s", {1, 4, 5}, 200},
        {"bigsmall_b", {2, 4, 5}, 200},
        {"bigsmall_s", {3, 3, 3}, 0},
        {"single_2", {2, 5, 2}, 300},
        {"three_total_9", {3, 3, 3}, 700},
        {"all_white", {1, 1, 1, 1}, 1300},
        {"triple_red", {2, 1, 2, 2}, 360},
        {"even_number", {1, 1, 1, 1}, 196},
        {"nim_42", {4}, 290},
        {"nim_42", {2}, 100},
        {"nga_231", {1}, 100},
        {"sam_124", {4}, 131},
    };
    for (const auto& c : cases) {
        const auto odds = winningOdds(c.area, c.thrown);
        // Without odds the stake is lost and 0 comes back; with odds of zero the 100 comes back,
        // as for nim_42 on a 2.
        EXPECT_EQ(odds ? 100 + odds->winOn(100) : 0, c.back) << c.area;
    }
}

}  // namespace
}  // namespace rules::dice
