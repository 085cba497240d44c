/*
 * Plays the running lights through the requests of a logged-in client and compares the replies
 * with each other. Since the odds are dealt at random, the tests read them from the first reply
 * and work out the expected win from there. A scripted outcome fixes the lamp and the jackpot, and
 * refused bets must leave the balance alone.
 */
#include "operator/testing/CallerForTest.h"
#include "records/Money.h"

#include <gtest/gtest.h>

namespace standin {
namespace {
struct RunlightTest : testing::Test {
    Operator server{{.clock = Clock::Turned::byHand}};
    Caller caller{server};
    const char* game = "runlight_tarquessel";

    void SetUp() override { caller.logIn(); }

    Json init() const {
        return caller.call("runlight", "initlight", {{"gameid", game}, {"ptype", "pointa"}, {"ptmultiplier", 1}});
    }
    // An empty `outcome` leaves the draw to chance; otherwise the script is set just before the
    // request that it is meant for.
    Json draw(const char* betstakes, const std::string& outcome = "") {
        if (!outcome.empty()) server.follow({.action = "drawlight", .outcome = outcome});
        return caller.call("runlight", "drawlight",
                           {{"gameid", game}, {"ptype", "pointa"}, {"betstakes", Json::parse(betstakes)}});
    }
};

TEST_F(RunlightTest, PaysAtTheAnnouncedOdds) {
    const Json first = init(), initial = first.at("game").at("initial");
    EXPECT_EQ(first.at("game").at("rebet"), "");
    EXPECT_EQ(init().at("game").at("initial"), initial);

    // The light stops at lamp 1, so R-1 wins and G-2 loses. With odds of 5 for R-1, for example,
    // the balance would change by -150 + 500 + the jackpot.
    const Json reply = draw(R"({"lightbets": {"R-1": 100, "G-2": 50}, "otherbets": {}})", "1 jackpot");
    const Json& result = reply.at("game").at("result");
    const Money won = 100 * initial.at("lightodds").at("R-1").get<Money>(), jackpot = result.at("jackpotamt");
    EXPECT_EQ(result.at("winpos"), Json({1}));
    EXPECT_EQ(result.at("wintype"), "jackpot");
    // `winamt` leaves out the jackpot, which has a field of its own.
    EXPECT_EQ(result.at("winamt"), won);
    EXPECT_EQ(jackpot, first.at("jackpot").at("random").at("b").at(0));
    EXPECT_EQ(reply.at("user").at("pointa"), first.at("user").at("pointa").get<Money>() - 150 + won + jackpot);

    const Json next = init().at("game");
    // The finished round has dealt new odds for the next one, while `lastmatch` below still shows
    // those that were played.
    EXPECT_NE(next.at("initial").at("lightodds"), initial.at("lightodds"));
    EXPECT_EQ(next.at("rebet"),
              Json::parse(R"({"bettotal": 150, "lightbets": {"R-1": 100, "G-2": 50}, "otherbets": []})"));
    EXPECT_EQ(caller.call("runlight", "lastmatch", {{"gameid", game}}).at("last").at("lightodds"),
              initial.at("lightodds"));
}

TEST_F(RunlightTest, RefusesInvalidBets) {
    const Json balance = init().at("user");
    // The faults are no bets, a box without its number, an unknown box, one more than the cap of
    // 20,000, a missing `otherbets` and a list instead of an object.
    const std::pair<const char*, const char*> cases[] = {
        {R"({"lightbets": {}, "otherbets": {}})", "invalid_betstake"},
        {R"({"lightbets": {"B": 10}, "otherbets": {}})", "invalid_betstake"},
        {R"({"lightbets": {}, "otherbets": {"zhuang": 10}})", "invalid_betstake"},
        {R"({"lightbets": {"R-1": 20001}, "otherbets": []})", "maxbet_exceeded"},
        {R"({"lightbets": {"R-1": 10}})", "invalid_betstake"},
        {"[]", "invalid_betstake"},
    };
    for (const auto& [betstakes, error] : cases) {
        const Json reply = draw(betstakes);
        EXPECT_EQ(reply.at("error"), error) << betstakes;
        EXPECT_EQ(reply.at("user"), balance);
    }
}
}  // namespace
}  // namespace standin
