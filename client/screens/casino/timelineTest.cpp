/*
 * Checks when the steps of the "roulette_12" settlement begin and when it ends, for four kinds of
 * round. Fixed sound lengths replace real ones, so the expected times depend only on the table's
 * record and on `timeline`.
 */
#include "client/screens/casino/timeline.h"

#include <gtest/gtest.h>

namespace tables {
namespace {

struct TimelineCase {
    const char* name;
    Kind kind;
    double lost, won, refunded, collected, winShown;  // seconds from the start; below 0: never
};

// "roulette_win" lasts 2 s, "player_wins" 1 s.
const TimelineCase timelineCases[] = {
    {"nothing comes back", playerUnpaid, 2.0, -1, -1, 3.7, 4.9},
    {"a win", win, 4.7, 5.9, -1, 10.8, 12.0},
    {"stakes are handed back", refund, 2.0, -1, 4.4, 9.3, 10.5},
    {"both", both, 4.7, 5.9, 7.1, 10.8, 12.0},
};

TEST(Timeline, TimesTheStepsOfARouletteSettlement) {
    for (const auto& c : timelineCases) {
        SCOPED_TRACE(c.name);
        const auto line = timeline(find("roulette_12")->settlement, c.kind, [](const Step& step) {
            return step.sound == "roulette_win" ? 2. : step.sound == "player_wins" ? 1. : 0.;
        });
        // Gives the time of the first cue with this act, or -1 if the round has none, which is how
        // the cases above write "never".
        const auto at = [&](StepAct act) {
            for (const auto& cue : line.cues)
                if (cue.step->act == act) return cue.at;
            return -1.;
        };
        EXPECT_NEAR(at(StepAct::removeLostChips), c.lost, 1e-9);
        EXPECT_NEAR(at(StepAct::addWinChips), c.won, 1e-9);
        EXPECT_NEAR(at(StepAct::addRefundChips), c.refunded, 1e-9);
        EXPECT_NEAR(at(StepAct::collectChips), c.collected, 1e-9);
        EXPECT_NEAR(at(StepAct::showWin), c.winShown, 1e-9);
        // After a payment the settlement goes on for 1.2 s once the win is shown: a win ends at
        // 12.0 + 1.2 = 13.2. If nothing comes back, it ends at 4.9, the moment of that step.
        EXPECT_NEAR(line.end, c.winShown + (c.kind == playerUnpaid ? 0 : 1.2), 1e-9);
    }
}

}  // namespace
}  // namespace tables
