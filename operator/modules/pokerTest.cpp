/*
 * Plays video poker and its bonus guesses through the operator's calls and checks the errors,
 * cards and money that come back. A test usually starts with begin(), which orders the cards and
 * keeps the match id that draw() sends later, so draw() needs a dealt match. The draw's reply
 * holds a bonus id, with which a win can be risked in a guess and then collected. After each test
 * the ledger must add up to zero.
 */
#include "operator/testing/CallerForTest.h"

#include <gtest/gtest.h>

namespace standin {
namespace {
struct PokerTest : testing::Test {
    Operator server{{.clock = Clock::Turned::byHand}};
    Caller caller{server};
    std::string game = "poker_tangkas";
    Json match;

    void SetUp() override { caller.logIn(); }
    void TearDown() override { EXPECT_EQ(sumOf(server.ledger()), 0); }

    // Adds the current `game` to the fields, so a test switches to another game by assigning that
    // member before it asks.
    Json ask(const std::string& action, Json fields, const std::string& module = "poker") const {
        fields["gameid"] = game;
        return caller.call(module, action, fields);
    }
    Json step(int number, Money stake = 100, const std::string& key = "A") const {
        return ask("dealtangkas", {{"betstake", stake}, {"fhkey", key}, {"dealstep", number}});
    }
    // The cards are ordered before step 0 because that step deals them.
    Json begin(const std::string& cards) {
        server.follow({.action = "dealtangkas", .outcome = cards});
        const Json dealt = step(0).at("game");
        match = dealt.at("matchid");
        return dealt;
    }
    Json draw(const Json& stake = "") const { return ask("drawtangkas", {{"matchid", match}, {"betstake", stake}}); }
    Money gained() const { return server.ledger().balance("player mira") - startMoney; }
};

TEST_F(PokerTest, TakesEachStakeOnceAndInOrder) {
    EXPECT_EQ(step(0, 99).at("error"), "invalid_betstake");
    EXPECT_EQ(step(0, 100, "T").at("error"), "invalid_params");
    EXPECT_EQ(step(1).at("error"), "repeat_dealstep");
    EXPECT_EQ(begin("AS AH AD 2C 2S 5H 9D").at("result").at("cards"), Json({"AS", "AH", "AD", 0, 0, 0, 0}));
    EXPECT_EQ(step(0).at("error"), "repeat_dealstep");
    // A refused stake doesn't use up its step: step 1 is accepted below with 100.
    EXPECT_EQ(step(1, 5'000).at("error"), "invalid_betstake") << "raised on good cards";
    EXPECT_EQ(draw(100).at("error"), "invalid_action") << "the fourth stake before the second";
    step(1), step(2);
    // The fourth stake goes with the draw, so there is no step 3. Three stakes of 100 have been
    // taken by now, and the refused calls cost nothing.
    EXPECT_EQ(step(3).at("error"), "invalid_action");
    EXPECT_EQ(gained(), -300);

    // The fourth 100 brings the stakes to 400. The full house pays 2'000 and the bonus pays 4 *
    // 400 = 1'600, so the player ends 3'200 ahead. The second draw below must not change that.
    const Json result = draw(100).at("game").at("result");
    EXPECT_EQ(result.at("winbonus"), 4);
    EXPECT_EQ(result.at("winbonusamt"), 1'600);
    EXPECT_EQ(draw().at("error"), "invalid_action");
    EXPECT_EQ(gained(), -400 + 2'000 + 1'600);
}

TEST_F(PokerTest, NamesTheLastStakeToAPlayerWhoComesBack) {
    const auto named = [this] {
        const Json fields{{"tableid", 7}, {"ptype", "pointa"}, {"ptmultiplier", 1}};
        return ask("inittangkas", fields).at("game").at("dfstake");
    };
    EXPECT_EQ(named(), 100);
    step(0, 50);
    EXPECT_EQ(named(), 50);
    game = "poker_bellorvan";
    EXPECT_EQ(ask("initpoker", {{"tableid", 7}, {"ptype", "pointa"}, {"ptmultiplier", 1}}).at("game").at("dfstake"),
              100)
        << "another game has a stake of its own";
}

TEST_F(PokerTest, CountsARepeatedGuessOnce) {
    begin("5S 6H 7D 8C 9S KH 2D");
    // The draw runs while this list is built, because the guess needs the bonus id from its reply.
    const Json ids{{"matchid", match}, {"bonusid", draw().at("game").at("bonusid")}, {"response", "B"}};
    EXPECT_EQ(ask("playbonus", ids, "bonus").at("error"), "invalid_action");
    server.follow({.action = "playbonus", .outcome = "win"});
    EXPECT_EQ(ask("initbonus", ids, "bonus").at("game").at("bettotal"), 200);
    EXPECT_EQ(ask("playbonus", ids, "bonus").at("game").at("result").at("winamt"), 400);
    EXPECT_EQ(ask("playbonus", ids, "bonus").at("error"), "invalid_action");

    const Json collecting{{"bonusid", ids.at("bonusid")}, {"ptype", "pointa"}};
    ask("collectmatch", collecting, "bonus");
    EXPECT_EQ(ask("collectmatch", collecting, "bonus").at("error"), "invalid_action");
    EXPECT_EQ(ask("initbonus", ids, "bonus").at("error"), "invalid_action");
    // The stake of 100 won 200, the guess made that 400, and it was collected once: -100 + 400 =
    // 300.
    EXPECT_EQ(gained(), 300);
}

// The game's panel shows these limits to the player.
TEST_F(PokerTest, PaysBigFromAnEightAndSmallUpToASix) {
    begin("5S 6H 7D 8C 9S KH 2D");
    Json guess{{"matchid", match}, {"bonusid", draw().at("game").at("bonusid")}};
    for (int doubled = 0; doubled < 30; ++doubled) {
        const bool big = doubled % 2 == 0;
        guess["response"] = big ? "B" : "S";
        server.follow({.action = "playbonus", .outcome = "win"});
        ask("initbonus", guess, "bonus");
        const std::string card = ask("playbonus", guess, "bonus").at("game").at("result").at("card");
        // The first character of a card is its rank. A seven is in neither string, so it fails the
        // test for both guesses.
        EXPECT_NE(std::string(big ? "89TJQK" : "A23456").find(card[0]), std::string::npos) << card;
    }
}

TEST_F(PokerTest, RefusesHoldsWithoutFiveFlags) {
    game = "poker_bellorvan";
    match = ask("dealpoker", {{"betstake", 100}, {"ptype", "pointa"}}).at("game").at("matchid");
    // Four flags, eight flags, and five with a value other than 0 or 1. None of these refusals
    // moves money, so only the stake of the deal is gone.
    for (const Json& hold : {Json({1, 1, 1, 1}), Json({1, 1, 1, 1, 1, 1, 1, 1}), Json({1, 0, 2, 0, 0})})
        EXPECT_EQ(ask("drawpoker", {{"matchid", match}, {"hold", hold}}).at("error"), "invalid_params");
    EXPECT_EQ(gained(), -100);
}
}  // namespace
}  // namespace standin
