/*
 * Plays blackjack and domino rounds against the banker through requests, and checks refusals,
 * hidden cards, payments and repeated requests. The fixture logs a player in to a server of its
 * own, and `game` selects the game that the helpers address, so a test switches games by assigning
 * it. `deal` first orders the cards from the server and then asks for them; later requests act on
 * the round that this leaves open.
 */
#include "operator/testing/CallerForTest.h"

#include <gtest/gtest.h>

namespace standin {
namespace {
struct BankerTest : testing::Test {
    Operator server{{.clock = Clock::Turned::byHand}};
    Caller caller{server};
    std::string game = "blackjack";

    void SetUp() override { caller.logIn(); }
    // Money moves from one account to another, so any other sum means that a round created or lost
    // some.
    void TearDown() override { EXPECT_EQ(sumOf(server.ledger()), 0); }

    Json ask(const std::string& action, Json fields = Json::object()) const {
        fields["gameid"] = "casino_" + game;
        return caller.call("casino", action, fields);
    }
    Json enter() const { return ask("init" + game, {{"tableid", 0}, {"ptype", "pointa"}, {"ptmultiplier", 1}}); }
    Json deal(const std::string& pieces, const Json& bets = {{"2", 100}}) {
        server.follow({.action = "deal" + game, .outcome = pieces});
        return ask("deal" + game, {{"betstakes", bets}});
    }
    Json turn(const std::string& action, const std::string& box = "2") const { return ask(action, {{"player", box}}); }
    Money gained() const { return server.ledger().balance("player mira") - startMoney; }
};

TEST_F(BankerTest, HidesTheBankersCardsUntilTheDraw) {
    const Json cards = deal("TS 9S 7H KD");
    EXPECT_EQ(cards.at("game").at("result").at("bankercard"), "7H");
    EXPECT_EQ((cards.dump() + turn("playerstand").dump()).find("KD"), std::string::npos);
    game = "domino";
    const Json tiles = deal("0_1 0_2 0_3 6_6 5_5 4_4 3_3 1_2");
    EXPECT_EQ((tiles.dump() + turn("playercall").dump() + turn("playerready").dump()).find("6_6"), std::string::npos);
}

TEST_F(BankerTest, RefusesMovesThatAreNotOffered) {
    EXPECT_EQ(turn("playerstand").at("error"), "invalid_action") << "before a deal";
    EXPECT_EQ(deal("", {{"2", 0}}).at("error"), "minbet_required");
    EXPECT_EQ(deal("", {{"20", 100}}).at("error"), "invalid_betstake");
    // Box 1 has 19 and no pair, box 3 has a pair of eights while box 1 is still unfinished, and
    // box 2 has no stake.
    deal("TS 9S 8S 8D 7H KD", {{"1", 100}, {"3", 100}});
    for (const Json& reply : {turn("playersplit", "1"), turn("playerinsurance", "1"), turn("playersplit", "3"),
                              turn("playerstand", "2"), ask("drawblackjack")})
        EXPECT_EQ(reply.at("error"), "invalid_action");

    game = "domino";
    EXPECT_EQ(turn("playerstand", "1").at("error"), "unknow_gameid");
    deal("");
    EXPECT_EQ(turn("playerready").at("error"), "invalid_action");
    turn("playercall");
    for (const Json& reply : {turn("playercall"), turn("playerfold"), ask("drawdomino")})
        EXPECT_EQ(reply.at("error"), "invalid_action");
    for (const Json& index : {Json(6), Json(-1), Json("0")})
        EXPECT_EQ(ask("playerready", {{"player", "2"}, {"combination", index}}).at("error"), "invalid_params");
    // Only stakes have moved: 200 for two blackjack boxes, 100 for domino and 100 more for its
    // call.
    EXPECT_EQ(gained(), -400);
}

TEST_F(BankerTest, TakesNoMoreThanThePlayerHas) {
    // Leaves 199, so 99 remain after the stake of 100: one too few to double.
    server.transact("mira", {"withdrawal", startMoney - 199});
    deal("5S 6S 7H KD");
    EXPECT_EQ(turn("playerdouble").at("error"), "insufficient_fund");
    EXPECT_EQ(turn("playerstand").at("user").at("pointa"), 99);
}

TEST_F(BankerTest, DealsAndPaysOnceForARepeatedRequest) {
    deal("TS 6S 7H KD 5S");
    const Json hit{{"player", "2"}, {"hit_times", 1}}, first = ask("playerhit", hit);
    EXPECT_EQ(first.at("game").at("result").at("playercardvalue").at("2"), 21);
    EXPECT_EQ(ask("playerhit", hit), first);
    server.follow({.action = "drawblackjack", .outcome = "item"});
    const Json drawn = ask("drawblackjack");
    EXPECT_EQ(ask("drawblackjack"), drawn);
    // 21 beats 17, so 200 come back for the stake of 100. A second payment would make this 300.
    EXPECT_EQ(gained(), 100);
}

TEST_F(BankerTest, FinishesAndPaysAnAbandonedRound) {
    deal("TS 9S 7H KD");
    enter();
    EXPECT_EQ(gained(), 100) << "he stands";
    deal("TS 9S 7H KD");
    deal("TS 2S 7H KD");
    // The first 19 brings 200 before this deal takes its own stake of 100.
    EXPECT_EQ(gained(), 100) << "a deal ends the round before it";

    game = "domino";
    deal("4_5 0_1 0_0 3_6 4_6 2_2 1_1 0_2 3_3 5_6 5_5", {{"1", 100}, {"2", 100}});
    turn("playercall", "1");
    enter();
    // The called box wins 200 on stake and call, and the other loses 100. The open blackjack hand
    // has 12 against 17 and adds nothing.
    EXPECT_EQ(gained(), 100 + 200 - 100) << "what has called lies at its best, the rest folds";
}
}  // namespace
}  // namespace standin
