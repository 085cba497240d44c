/*
 * Runs the horse race through the operator's calls and compares the announced odds with what is
 * paid. The odds are read with init() before the draw, because a finished race replaces them. The
 * outcome is ordered with a script, so the winning pairs are known while the odds remain random.
 */
#include "operator/testing/CallerForTest.h"
#include "records/Money.h"

#include <gtest/gtest.h>

namespace standin {
namespace {
struct RaceTest : testing::Test {
    Operator server{{.clock = Clock::Turned::byHand}};
    Caller caller{server};

    void SetUp() override { caller.logIn(); }

    Json init() const {
        return caller.call("race", "initrace", {{"gameid", "race_horse"}, {"ptype", "pointa"}, {"ptmultiplier", 1}});
    }
    Json draw(const char* betstakes) const {
        return caller.call("race", "drawrace", {{"gameid", "race_horse"}, {"betstakes", Json::parse(betstakes)}});
    }
};

TEST_F(RaceTest, PaysPairsInEitherOrderAtTheAnnouncedOdds) {
    const Json first = init(), odds = first.at("game").at("initial").at("racerodds");
    EXPECT_EQ(init().at("game"), first.at("game"));

    // Racer 5 wins, 2 is second and 3 is the golden one. The bets on 2-5 and 2-3 win and 1-5
    // loses. With odds of 4 and 7, for example, 160 staked would return 400 + 70 = 470.
    server.follow({.action = "drawrace", .outcome = "multiwin 5 2 3"});
    const Json reply = draw(R"({"2-5": 100, "2-3": 10, "1-5": 50})"), game = reply.at("game");
    const Money won = 100 * odds.at("2-5").get<Money>() + 10 * odds.at("2-3").get<Money>();
    EXPECT_EQ(game.at("result").at("winunit"), Json({5, 2}));
    EXPECT_EQ(game.at("result").at("winamt"), won);
    EXPECT_EQ(reply.at("user").at("pointa"), first.at("user").at("pointa").get<Money>() - 160 + won);
    EXPECT_EQ(game.at("lastfive_match").size(), 5u);
    EXPECT_EQ(game.at("lastfive_match").at(0).at("winunitex"), 3);
    EXPECT_NE(init().at("game").at("initial").at("racerodds"), odds);
    EXPECT_EQ(caller.call("race", "lastmatch_race", {{"gameid", "race_horse"}}).at("last"), game);
}

TEST_F(RaceTest, RefusesInvalidBets) {
    // A pair is written with the lower number first, so "5-2" is no valid bet.
    const std::pair<const char*, const char*> cases[] = {
        {"{}", "invalid_betstake"}, {R"({"5-2": 10})", "invalid_betstake"}, {R"({"1-2": 20001})", "maxbet_exceeded"}};
    for (const auto& [betstakes, error] : cases) EXPECT_EQ(draw(betstakes).at("error"), error) << betstakes;
}
}  // namespace
}  // namespace standin
