/*
 * Checks through whole requests which wallet pays for what: transfers, bets, rounds that a player
 * abandons, the lucky wheel and the treasure box. Each test starts with a fresh server and a
 * player who has just logged in. Outcomes are ordered with `follow` before the request that uses
 * them, and the balances are then read from the ledger as well as from the replies. Within a test
 * the requests build on each other, so moving one changes the amounts that later ones find.
 */
#include "operator/wallets.h"

#include "operator/testing/CallerForTest.h"

#include <gtest/gtest.h>

namespace standin {
namespace {
// The server must be declared before the caller, which is constructed with it. Both exist by the
// time the constructor's body logs in.
struct WalletsTest : testing::Test {
    WalletsTest() { caller.logIn(); }

    // The main wallet's account has no suffix, while the others follow a slash, as in "player
    // mira/online_games". The name is fixed, so this reads mira's money even after another player
    // has logged in.
    Money in(const std::string& wallet) const {
        return server.ledger().balance(wallet == "main" ? "player mira" : "player mira/" + wallet);
    }
    // Callers may pass {} for no fields: that gives null, which becomes an object when "ptype" is
    // set.
    Json lobby(std::string_view action, Json fields) const {
        fields["ptype"] = "pointa";
        return caller.call("lobby", action, fields);
    }
    Json market(std::string_view action, std::string_view id) const {
        return caller.call("market", action, {{"ptype", "pointa"}, {"gameid", id}, {"locate", "Malaysia"}});
    }

    Operator server{{.brand = "pellory", .clock = Clock::Turned::byHand}};
    Caller caller{server};
};

TEST_F(WalletsTest, TransferOnlyAvailableMoneyBetweenAllowedWallets) {
    struct Case {
        const char* name;
        bool outside;
        std::string from, to;
        Money amount;
        std::string error;
    };
    // The cases share one session and depend on their order. After all of the main wallet has gone
    // to "Lumivar" and 300 has come back, main holds 300. The last case asks for 100 of it, so
    // only the maintenance can be the reason for its refusal.
    const Case cases[] = {
        {"from one kind of game to another", false, "online_games", "number_games", 1'050, ""},
        {"more than there is", false, "main", "online_games", startMoney + 1, "insufficient_fund"},
        {"nothing", false, "main", "online_games", 0, "invalid_params"},
        {"into itself", false, "main", "main", 100, "invalid_params"},
        {"a platform is no kind of game", false, "main", "Lumivar", 100, "invalid_params"},
        {"all of the main wallet to a platform", true, "main", "Lumivar", startMoney, ""},
        {"and some of it back", true, "Lumivar", "main", 300, ""},
        {"from platform to platform", true, "Lumivar", "Serenth", 100, "invalid_params"},
        {"to a platform under maintenance", true, "main", "Tessabay", 100, "service_unavailable"},
    };
    // Asks for the balance over all wallets. It has to stay the same after each case, whether the
    // money moved or the transfer was refused.
    const auto total = [&] { return lobby("thirdparty", {{"action", "getwalletbalance"}}).at("response"); };
    const Json atFirst = total();
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        // Both balances are read before the request. A refused transfer is expected to move 0,
        // which also makes the case "into itself" come out right.
        const Money from = in(c.from), to = in(c.to), moved = c.error.empty() ? c.amount : 0;
        const Json reply =
            c.outside
                ? lobby("thirdparty", {{"action", "transfer"}, {"from", c.from}, {"to", c.to}, {"amount", c.amount}})
                : lobby("wallettransfer", {{"fromwallet", c.from}, {"towallet", c.to}, {"amount", c.amount}});
        EXPECT_EQ(reply.value("error", ""), c.error);
        EXPECT_EQ(in(c.from), from - moved);
        EXPECT_EQ(in(c.to), to + moved);
        EXPECT_EQ(total(), atFirst);
    }
    EXPECT_EQ(sumOf(server.ledger()), 0);
}

TEST_F(WalletsTest, PayAGameFromTheWalletOfItsKindUnlessThePlayerHasOnlyOne) {
    const auto spin = [&] {
        // A lost spin pays nothing, so the balance falls by exactly the bet, 10 lines * 10 = 100.
        server.follow({.action = "drawslot", .outcome = "lose"});
        return caller.call(
            "slot", "drawslot",
            {{"ptype", "pointa"}, {"gameid", "slot_velmoriad"}, {"betline", 10}, {"betstake", 10}, {"bettotal", 100}});
    };
    const Money before = in("singleplayer_games");
    EXPECT_EQ(spin().at("user").at("pointa"), before - 100);
    const Json wallets = lobby("walletlist", {}).at("wallets");
    // The 100 that left the balance must appear as rolling, and the main wallet below must show no
    // trace of the bet.
    EXPECT_EQ(wallets.at("singleplayer_games"), (Json{{"balance", before - 100}, {"rolling", 100}}));
    EXPECT_EQ(wallets.at("main"), (Json{{"balance", startMoney}, {"rolling", 0}}));

    // This player has only one wallet, so the same spin is paid from the main wallet and the list
    // has a single entry.
    caller.logIn("anwar");
    EXPECT_EQ(spin().at("user").at("pointa"), startMoney - 100);
    EXPECT_EQ(lobby("walletlist", {}).at("wallets").size(), 1u);
}

TEST_F(WalletsTest, GetTheWinOfAnAbandonedRound) {
    // `gain` is what remains after the stake of 100 is deducted. A gain of 150 therefore means
    // that 250 is credited when the round is settled, and 800 means 900.
    const struct {
        std::string action, cards, wallet;
        const char* module;
        Json fields;
        Money gain;
    } rounds[] = {
        {"dealblackjack",
         "AS KS 9H 7H",
         "online_casino",
         "casino",
         {{"gameid", "casino_blackjack"}, {"betstakes", {{"2", 100}}}},
         150},
        {"dealpoker",
         "AS AH AD 2C 2S",
         "singleplayer_games",
         "poker",
         {{"gameid", "poker_bellorvan"}, {"ptype", "pointa"}, {"betstake", 100}},
         800},
    };
    // Opening another game is the second way to leave a round. Nothing is bet, so it doesn't
    // disturb the balances.
    const auto openSlot = [&] {
        caller.call("slot", "initslot",
                    {{"gameid", "slot_velmoriad"}, {"tableid", 0}, {"ptype", "pointa"}, {"ptmultiplier", 1}});
    };
    for (const auto& round : rounds)
        for (const bool logsIn : {true, false}) {
            SCOPED_TRACE(round.action + (logsIn ? ", then a login" : ", then another game"));
            // Read anew each time, because the round before has already paid into the same wallet.
            const Money before = in(round.wallet);
            server.follow({.action = round.action, .outcome = round.cards});
            caller.call(round.module, round.action, round.fields);
            // The stake is gone but the win isn't there yet, which proves that the round is still
            // open when the player leaves it.
            EXPECT_EQ(in(round.wallet), before - 100);
            logsIn ? caller.logIn() : openSlot();
            EXPECT_EQ(in(round.wallet), before + round.gain);
        }
}

TEST_F(WalletsTest, TheWheelPaysItsSectorUntilTheTokensAreSpent) {
    const auto wheel = "market_luckywheelvyd";
    const Json opened = market("initwheel", wheel);
    int tokens = opened.at("user").at("token");
    // These are for the first three spins. Any further spins are unscripted, so the checks in the
    // loop derive what they expect from the sector that was hit.
    for (const std::string outcome : {"free", "lose", "win"})
        server.follow({.action = "spinwheel", .outcome = outcome});
    for (int spin = 0; tokens > 0; ++spin) {
        const Money before = in("main");
        const Json reply = market("spinwheel", wheel), result = reply.at("game").at("result");
        // "winpos" counts from 1. A sector holds "respin", "0" or an amount as text.
        const std::string entry = opened.at("game").at("arrangement").at(result.at("winpos").get<std::size_t>() - 1);
        EXPECT_EQ(result.at("type"), entry == "respin" ? "free" : entry == "0" ? "lose" : "win");
        // The first spin was ordered as "free", so it must hit a respin.
        EXPECT_TRUE(spin > 0 || entry == "respin");
        EXPECT_EQ(in("main") - before, entry == "respin" ? 0 : std::stoll(entry));
        // A respin costs no token. With 3 tokens, the ordered spins leave 3, 2 and 1.
        tokens -= entry != "respin";
        ASSERT_EQ(reply.at("user").at("token"), tokens);
    }
    EXPECT_EQ(market("spinwheel", wheel).at("error"), "insufficient_token");
}

TEST_F(WalletsTest, NobodyIsCalledToATreasureBoxDuringARound) {
    const auto play = [&](const char* module, const char* action, Json fields) {
        fields["gameid"] = "poker_bellorvan";
        fields["ptype"] = "pointa";
        return caller.call(module, action, fields).value("game", Json::object());
    };
    // Asking is a real request to the lobby, so an ordered treasure box may be handed out by it.
    const auto isCalled = [&] { return lobby("mgamemeta", {{"gameid", "poker_bellorvan"}}).at("treasurebox") == "Y"; };
    // Ordered once, but asked for three times. The two asks during the round must not use up the
    // order, or the last one would find no treasure box.
    server.follow({.action = "mgamemeta", .outcome = "treasurebox"});
    server.follow({.action = "dealpoker", .outcome = "AS AH AD 2C 2S"});
    const Json hand = play("poker", "dealpoker", {{"betstake", 100}}).at("matchid");
    EXPECT_FALSE(isCalled());
    // Holding all five cards keeps the ordered hand, whose win can then be staked in the
    // double-up.
    const Json drawn = play("poker", "drawpoker", {{"matchid", hand}, {"hold", {1, 1, 1, 1, 1}}});
    const Json ids{{"matchid", hand}, {"bonusid", drawn.at("bonusid")}};
    play("bonus", "initbonus", ids);
    // The hand is finished, but its double-up is open and still counts as a round.
    EXPECT_FALSE(isCalled());
    play("bonus", "collectmatch", ids);
    EXPECT_TRUE(isCalled());

    const std::string slot = "slot_marrovex";
    // In this part the round stays open because the player has yet to choose his free games. The
    // choice closes it, and a new treasure box has to be ordered since the first one is used up.
    server.follow({.action = "drawslot", .outcome = "choice"});
    server.follow({.action = "mgamemeta", .outcome = "treasurebox"});
    const Json asked =
        caller.call("slot", "drawslot", {{"gameid", slot}, {"betline", 25}, {"betstake", 20}, {"bettotal", 500}});
    EXPECT_FALSE(isCalled());
    caller.call("slot", "chooseslot",
                {{"gameid", slot}, {"matchid", asked.at("game").at("matchid")}, {"choice", "brastel"}});
    EXPECT_TRUE(isCalled());
}

TEST_F(WalletsTest, NobodyIsCalledToATreasureBoxDuringAHandOnTheGameServer) {
    const Json table{{"gameid", "p2p_bigdig_multiplayer"}, {"tableid", 1}, {"minbet", 10}, {"maxbet", 1000}};
    const std::string ticket = lobby("mgameserver", table).at("gameserver").at("ticket");
    server.follow({.action = "mgamemeta", .outcome = "treasurebox"});
    // The test plays the part of the connection and hands the game server its messages directly.
    // Each message is one line of JSON, ended by a line break.
    server.withGameServer([&](multiplayer::GameServer& games, Clock::Time now) {
        const auto connection = games.opened(now);
        const auto say = [&](const char* event, const Json& data) {
            games.received(connection, Json{{"event", event}, {"data", data}}.dump() + "\n", now);
        };
        say("join", {{"ticket", ticket}});
        say("buy", {{"offer", 1}, {"amount", 200}});
        // Moves the game server on by ten seconds, after which the player must be in a hand, as
        // the next ask expects "N".
        games.advance(now + std::chrono::seconds(10));
    });
    EXPECT_EQ(lobby("mgamemeta", table).at("treasurebox"), "N");
    server.withGameServer([&](multiplayer::GameServer& games, Clock::Time now) {
        // The player sends nothing more. Within these 59 minutes his hand has to end, so that the
        // treasure box ordered above is still given out.
        for (int minutes = 1; minutes < 60; ++minutes) games.advance(now + std::chrono::minutes(minutes));
    });
    EXPECT_EQ(lobby("mgamemeta", table).at("treasurebox"), "Y");
}

TEST_F(WalletsTest, NobodyCanOpenAnUnearnedTreasureBox) {
    EXPECT_EQ(market("inittreasurebox", "market_treasurebox").at("game").at("treasurebox"), "N");
    EXPECT_EQ(market("redeemprize", "market_treasurebox").at("error"), "invalid_action");
    // Neither the look at the box nor the refused prize may have paid anything.
    EXPECT_EQ(in("main"), startMoney);
}
}  // namespace
}  // namespace standin
