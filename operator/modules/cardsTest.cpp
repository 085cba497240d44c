/*
 * Plays baccarat and dragon tiger through a caller that logs in before each test, and judges the
 * games by the replies alone. enter() reads the state of a table and draw() plays one hand, first
 * ordering an outcome from the server if the test names one. The tests cover the length and the
 * cut of a shoe, a long run of hands, ordered wins and losses, and refused draws.
 */
#include "operator/testing/CallerForTest.h"

#include <gtest/gtest.h>

namespace standin {
namespace {
struct CardsTest : testing::Test {
    Operator server{{.clock = Clock::Turned::byHand}};
    Caller caller{server};

    void SetUp() override { caller.logIn(); }

    Json enter(const std::string& game) const {
        return caller.call("casino", "init" + game,
                           {{"gameid", "casino_" + game}, {"tableid", 0}, {"ptype", "pointa"}, {"ptmultiplier", 1}});
    }
    // The script names the same action as the call that follows, so it has to be ordered first; an
    // empty outcome orders nothing.
    Json draw(const std::string& game, const Json& bets = Json::array(), const std::string& outcome = "") {
        if (!outcome.empty()) server.follow({.action = "draw" + game, .outcome = outcome});
        return caller.call("casino", "draw" + game, {{"gameid", "casino_" + game}, {"betstakes", bets}});
    }
};

TEST_F(CardsTest, ABaccaratShoeEndsAfterSixtyHandsAndIsCutOnce) {
    // The ordered draw reports round 59 and entering then shows 60, so the first draw in the loop
    // is the one that completes the history of 60 hands.
    EXPECT_EQ(draw("baccarat", Json::array(), "lastHands").at("game").at("round"), 59);
    EXPECT_EQ(enter("baccarat").at("game").at("round"), 60);
    for (int shoe = 0; shoe < 3; ++shoe) {
        const Json last = draw("baccarat").at("game"), counters = last.at("last_match_data");
        EXPECT_EQ(last.at("last_match").size(), 60u);
        EXPECT_EQ(counters.at("P").get<int>() + counters.at("B").get<int>() + counters.at("T").get<int>(), 60);
        EXPECT_GE(last.at("cutoffcount"), 1);
        EXPECT_EQ(last.at("cutoffcard").size(), last.at("cutoffcount").get<std::size_t>() + 1);
        EXPECT_EQ(enter("baccarat").at("game").at("initial").at("cutoffcard"), last.at("cutoffcard"));
        // The history starts again after the cut: these are hands 1 to 59, and the 60th is the
        // first draw of the next pass.
        for (std::size_t hand = 1; hand < 60; ++hand) {
            const Json game = draw("baccarat").at("game");
            ASSERT_EQ(game.at("last_match").size(), hand);
            ASSERT_EQ(game.at("cutoffcount"), 0);
        }
    }
}

TEST_F(CardsTest, DragonTigerNeverRunsOutOfCards) {
    for (int hand = 0; hand < 400; ++hand) ASSERT_EQ(draw("dragontiger").at("status"), "ok");
}

TEST_F(CardsTest, WinsAndLosesAsScripted) {
    for (const auto& [game, area] : {std::pair{"baccarat", "banker_pair"}, {"dragontiger", "tiger"}})
        for (int round = 0; round < 10; ++round) {
            // Odd rounds are ordered to win and even ones to lose, five of each per game.
            const Json reply = draw(game, {{area, 100}}, round % 2 ? "win" : "lose");
            EXPECT_EQ(reply.at("game").at("result").at("winamt") > 0, round % 2 == 1) << game;
        }
}

TEST_F(CardsTest, ARefusedDrawDealsNothingAndCostsNothing) {
    const struct {
        const char *game, *outcome, *error;
        Json bets;
    } cases[] = {
        {"baccarat", "", "maxbet_exceeded", {{"tie", 50'001}}},
        {"baccarat", "", "invalid_betstake", {{"dragon", 100}}},
        {"baccarat", "9S 1X", "invalid_params", {{"player", 100}}},
        {"baccarat", "win", "invalid_params", Json::array()},
        {"dragontiger", "lastHands", "invalid_params", {{"tiger", 100}}},
    };
    for (const auto& c : cases) {
        // The state is read by entering before and after the refused draw, so a changed history,
        // shoe or balance would show up as a difference.
        const Json before = enter(c.game);
        EXPECT_EQ(draw(c.game, c.bets, c.outcome).at("error"), c.error);
        EXPECT_EQ(enter(c.game).at("game"), before.at("game")) << c.error;
        EXPECT_EQ(enter(c.game).at("user"), before.at("user")) << c.error;
    }
}
}  // namespace
}  // namespace standin
