// Baccarat, dragon tiger, sedie, roulette and running lights at shared tables, whose rounds run by the clock.
#include "operator/testing/CallerForTest.h"
#include "records/tables/TableSpec.h"

#include <gtest/gtest.h>

namespace standin {
namespace {
using namespace std::chrono_literals;

constexpr int sharedId = 5;  // the id of a table with bets from 100 to 20,000

// Two players at one server share `spec` and `round`, which `ask` adds to requests. Call `enter`
// before betting, since it stores the number of the round that bets must name.
struct SharedTest : testing::Test {
    Operator server{{.clock = Clock::Turned::byHand}};
    Caller mira{server}, anwar{server};
    const tables::TableSpec* spec = tables::find("roulette_36_syncres");
    Json round;

    void SetUp() override {
        mira.logIn();
        anwar.logIn("anwar");
    }

    // Moves the clock forward, never back, to the given time into a round. Rounds last 60 seconds,
    // so going from 50s to 5s advances (5 + 60 - 50) % 60 = 15 seconds, into the next round.
    // Adding the length keeps the difference from being negative.
    void turnTo(Clock::Time into) {
        const auto length = SharedTable::roundLength;
        server.clock().advance((into + length - SharedTable::intoRound(sharedId, server.clock().now())) % length);
    }
    Json ask(const Caller& who, std::string action, Json fields = Json::object()) const {
        // `emplace` keeps a key that is already there, so a test can pass its own `tableid` or
        // `gamematchid` to ask about another table or round.
        fields.emplace("gameid", spec->id), fields.emplace("tableid", sharedId), fields.emplace("gamematchid", round);
        return who.call(spec->module, action.append(spec->clock->game), fields);
    }
    Json enter(const Caller& who) {
        const Json game = ask(who, "init", {{"ptype", "pointa"}, {"ptmultiplier", 1}}).at("game");
        // The last player to enter decides the round that later requests of both players name.
        round = game.at("gamematchid");
        return game;
    }
    Json bet(const Caller& who, const Json& bets) const { return ask(who, "placebet", {{"betstakes", bets}}); }
    Money balance(const char* user = "player mira") const { return server.ledger().balance(user); }
};

TEST_F(SharedTest, SendsTheSecondsLeftOfEachPhase) {
    // Bets close 20 seconds into the round and the result is due at 23. A phase that hasn't begun
    // shows its full length, and one that is over counts on below zero, as in 23 - 55 = -32. At
    // 12.5 seconds, the 7.5 that are left are sent as 8.
    const std::pair<Clock::Time, Json> cases[] = {
        {0s, {20, 3, 37}}, {12'500ms, {8, 3, 37}}, {21s, {-1, 2, 37}}, {23s, {-3, 0, 37}}, {55s, {-35, -32, 5}}};
    for (const auto& [into, seconds] : cases) {
        turnTo(into);
        const Json interval = enter(mira).at("interval");
        EXPECT_EQ((Json{interval["placebet"], interval["nomorebet"], interval["onresult"]}), seconds) << into.count();
    }
}

// Plays each script first at the table for one player and then at the shared table, and expects
// the same net gain, which may be negative.
TEST_F(SharedTest, PaysAsMuchAsTheTableForOnePlayer) {
    const struct {
        const char* alone;
        Json bets;
        const char* outcome;
    } cases[] = {
        {"roulette_36", {{"single_8", 100}, {"corner_4", 300}, {"black", 500}, {"odd", 700}}, "8"},
        {"casino_baccarat", {{"banker", 700}, {"banker_pair", 100}, {"player", 100}}, "AS 2H 3D 2C 3H 5S"},
        {"casino_baccarat", {{"banker", 700}, {"tie", 100}, {"player_pair", 100}}, "9S 4H QD 5C"},
        {"casino_dragontiger", {{"dragon", 125}, {"tiger", 300}, {"tie", 100}}, "7S 7H"},
        {"casino_sedie", {{"odd_number", 900}, {"triple_red", 100}, {"all_red", 100}}, "R W R R"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.outcome);
        const auto& alone = *tables::find(c.alone);
        const Money atFirst = balance();
        server.follow({.outcome = c.outcome});
        ASSERT_EQ(mira.call(alone.module, alone.draw, {{"gameid", alone.id}, {"betstakes", c.bets}})["status"], "ok");
        const Money gain = balance() - atFirst;

        spec = tables::find(std::string(c.alone) + "_syncres");
        turnTo(1s);
        enter(mira);
        // The outcome is ordered after `enter`, right before the bet, because the request that
        // places a bet carries it to the shared table.
        server.follow({.outcome = c.outcome});
        const Json placed = bet(mira, c.bets);
        const Money staked = placed.at("game").at("betcurrent");
        // The stake leaves the balance when the bet is placed, not when the round is drawn.
        EXPECT_EQ(placed["user"]["pointa"], atFirst + gain - staked);
        turnTo(23s);
        // Asking twice must not pay twice. The balance holds two gains in all, one from each
        // table.
        for (int times = 0; times < 2; ++times) {
            const Json reply = ask(mira, "result"), result = reply.at("game").at("result");
            EXPECT_EQ(result.value("winamt", 0) + result.value("refund", 0) - staked, gain);
            EXPECT_EQ(reply["user"]["pointa"], atFirst + 2 * gain);
        }
        // The request for one player's draw must refuse the id of a table that runs by the clock.
        EXPECT_EQ(mira.call(alone.module, alone.draw, {{"gameid", spec->id}, {"betstakes", c.bets}})["error"],
                  "unknow_gameid");
    }
    // Every payment moves money between accounts, so the ledger as a whole adds up to nothing.
    EXPECT_EQ(sumOf(server.ledger()), 0);
}

TEST_F(SharedTest, ShowsTwoPlayersTheSameResultAndEachOthersBets) {
    turnTo(19s);  // by then, the invented players have placed all their bets
    enter(mira);
    const Json crowd = ask(mira, "betting")["game"]["betother"];
    EXPECT_FALSE(crowd.empty());
    const Money before = balance("player anwar");
    server.follow({.outcome = "7"});
    bet(mira, {{"red", 500}});
    bet(anwar, {{"single_7", 100}, {"red", 200}});
    // Each player sees the crowd's bets and the other's, but not their own: 200 on red from him,
    // 500 from her.
    EXPECT_EQ(ask(mira, "betting")["game"]["betother"]["red"], crowd.value("red", 0) + 200);
    EXPECT_EQ(ask(anwar, "betting")["game"]["betother"]["red"], crowd.value("red", 0) + 500);
    EXPECT_EQ(ask(mira, "result")["error"], "invalid_action") << "it isn't drawn yet";

    turnTo(23s);
    const Json hers = ask(mira, "result")["game"]["result"];
    // Of his 300, the 100 on number 7 returns 36 * 100 = 3,600 and the 200 on red returns 2 * 200
    // = 400, stakes included.
    EXPECT_EQ(balance("player anwar"), before - 300 + 3'600 + 400) << "he is paid without asking";
    EXPECT_EQ(hers["winnumber"], 7);
    // This display counts winnings without the stakes, hence 35 and not 36 times what the others
    // bet.
    EXPECT_EQ(hers["winother"]["winchipstake_display"]["single_7"], 35 * (crowd.value("single_7", 0) + 100));
    EXPECT_EQ(ask(anwar, "result")["game"]["result"]["winnumber"], 7);
    EXPECT_EQ(balance("house") + balance() + balance("player anwar") + balance("player linh"), 0)
        << "the crowd has no account";
}

TEST_F(SharedTest, RefusesAllBetsForOneFaultyBet) {
    turnTo(5s);
    enter(mira);
    // Together with these 19,000, another 1,001 on red makes 20,001, one more than the table
    // allows on a bet.
    bet(mira, {{"red", 19'000}});
    const Money before = balance();
    const Json fine{{"black", 100}};
    // The bet of 100 on black is valid each time, so taking any part of a refused request would
    // show in the balance. Table 6 refuses the round number of table 5, and there is no table 9.
    const std::pair<const char*, Json> cases[] = {
        {"maxbet_exceeded", {{"betstakes", {{"black", 100}, {"red", 1'001}}}}},
        {"minbet_required", {{"betstakes", {{"black", 100}, {"odd", 99}}}}},
        {"invalid_betstake", {{"betstakes", {{"black", 100}, {"dragon", 100}}}}},
        {"nomorebet_allowed", {{"betstakes", fine}, {"gamematchid", round.get<Money>() + 1}}},
        {"nomorebet_allowed", {{"betstakes", fine}, {"tableid", 6}}},
        {"gametable_nofound", {{"betstakes", fine}, {"tableid", 9}}},
    };
    for (const auto& [error, fields] : cases) EXPECT_EQ(ask(mira, "placebet", fields)["error"], error);
    // Betting is already closed at exactly 20 seconds.
    turnTo(20s);
    EXPECT_EQ(bet(mira, fine)["error"], "nomorebet_allowed");
    EXPECT_EQ(balance(), before);
    EXPECT_EQ(ask(mira, "betting")["game"]["betstakes"], (Json{{"red", 19'000}}));
}

TEST_F(SharedTest, TakesBetsOnTheNextRoundOnceThePlayerHasSeenTheResult) {
    turnTo(5s);
    const Money first = enter(mira)["gamematchid"];
    bet(mira, {{"red", 500}});
    turnTo(45s);
    // Seeing the result is what lets her go on to the next round; he hasn't asked, so he still
    // gets the current one.
    ask(mira, "result");
    EXPECT_EQ(enter(anwar)["gamematchid"], first);
    // She must enter after him, so that `round` holds the next round when she bets below.
    const Json next = enter(mira);
    EXPECT_EQ(next["gamematchid"], first + 1);
    // 15 seconds of this round are left, and 20 for bets in the next.
    EXPECT_EQ(next["interval"]["placebet"], 35);
    EXPECT_EQ(next["rebet"], (Json{{"red", 500}}));
    EXPECT_EQ(bet(mira, next["rebet"])["status"], "ok");
}
}  // namespace
}  // namespace standin
