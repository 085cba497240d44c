// Tests what players are shown and told at the tables on the game server, and when they leave them.
#include "client/global.h"
#include "client/widget/fishing/Sea.h"
#include "client/widget/multiplayer/Countdown.h"
#include "operator/multiplayer/SocketServer.h"
#include "tour/multiplayer/tableTests.h"

#include <gtest/gtest.h>

#include <atomic>
#include <thread>

namespace {

// The clock still runs when the question whether to continue appears. It must vanish within ten
// seconds, while the question stays, as the player may still answer it.
TEST(ClockBeforeADeal, DisappearsWhenTheTableOnlyWaitsForThePlayer) {
    Stage stage;
    const char* game = "casino_doudizhu_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(sitsDown(world, game));
    const auto runs = [&] { return world.find<multiplayer::Countdown>() != nullptr; };
    const auto asked = [&] { return world.sees(multiplayer::translate("continue")); };
    ASSERT_TRUE(world.runUntil(asked, 900));
    EXPECT_TRUE(runs());
    EXPECT_TRUE(world.runUntil([&] { return !runs(); }, 10));
    EXPECT_TRUE(asked());
}

// The others begin the next hand, so the result of the last one has gone when he comes back.
TEST(AbsentPlayer, SeesWhatHandsHaveBroughtHim) {
    Stage stage;
    const char* game = "casino_mahjongmy_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(isAskedToBuyIn(world, game));
    world.run(0.5);
    const auto* table = world.find<multiplayer::ServerTable>();
    Neighbour other(world, game, table->shownTable());
    // The neighbour sits down first, so that somebody can go on playing when the player stays away
    // after his hand.
    other.buyIn(2);
    ASSERT_TRUE(world.tap(multiplayer::translate("sitdown")));
    world.run(1);
    // Read after the buy-in, so that the later difference holds only what the hands have brought,
    // not the deposit itself.
    const Money before = world.deposits();
    // True once a hand runs without the player and his deposit has changed, which means that he
    // has a finished hand behind him.
    const auto othersPlay = [&] {
        const Json& shown = table->shownTable();
        return shown.at("status") == "playing" && shown.at("playing") == false && world.deposits() != before;
    };
    for (int seconds = 0; seconds < 3000 && !othersPlay(); ++seconds) {
        world.run(1);
        // Nothing else speaks for the neighbour. The ping keeps the server from closing a silent
        // connection, and the other message says that the neighbour is ready for the next hand.
        for (const char* event : {"ping", "ready"}) other.send(event, {});
    }
    ASSERT_TRUE(othersPlay());
    world.run(1);
    const Money income = world.deposits() - before;
    // Only a gain needs a sign put before it. On failure, the amount is printed.
    EXPECT_TRUE(world.sees((income > 0 ? "+" : "") + world.written(income))) << income;
}

// Otherwise his time would run out unseen, and he would lose the hand. A player who hasn't bet yet may read on.
TEST(RulesOfATable, CloseWhenThePlayersTurnBeginsAndMoneyIsAtStake) {
    for (const auto& [game, atStake] :
         {std::pair{"p2p_bigdig_multiplayer", true}, {"p2p_thebull_multiplayer", false}}) {
        SCOPED_TRACE(game);
        Stage stage;
        World world(stage, brandListing(game), World::Media::blank);
        ASSERT_TRUE(sitsDown(world, game));
        const auto reads = [&] { return labelled(world, multiplayer::translate("rules_title")) != nullptr; };
        ASSERT_TRUE(world.tapPicture(multiplayer::rulesButton.key));
        EXPECT_TRUE(reads());
        ASSERT_TRUE(getsTurn(world));
        // In the first game the rules must have closed by now, in the second they must still be
        // open.
        EXPECT_EQ(reads(), !atStake);
        if (!atStake) continue;
        world.run(0.5);
        // The rules close only when the turn begins. If they closed whenever it is the player's
        // turn, he could not open them again here.
        ASSERT_TRUE(world.tapPicture(multiplayer::rulesButton.key));
        world.run(1);
        EXPECT_TRUE(reads()) << "he may look something up for his move";
    }
}

TEST(TakenSeat, LetsThePlayerChooseAnother) {
    Stage stage;
    const char* game = "p2p_domino_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(enters(world, game));
    // Succeeds only if an empty seat could be tapped and the question about the buy-in has opened.
    // The test uses it twice: before the seat is lost and after.
    const auto choosesSeat = [&] {
        const bool chosen = world.tapPicture(multiplayer::emptySeat.key);
        world.run(0.3);
        return chosen && world.find<multiplayer::BuyIn>();
    };
    ASSERT_TRUE(world.runUntil([&] { return world.shows(multiplayer::emptySeat.key); }, 30));
    world.run(0.5);
    ASSERT_TRUE(choosesSeat());

    const auto* table = world.find<multiplayer::ServerTable>();
    const Json seen = table->shownTable();
    Neighbour neighbour(world, game, seen);
    // The test doesn't know which seat the player has tapped. So the neighbour asks for each seat
    // from 1 to 6 that was free in the table seen before.
    for (int seat = 1; seat <= 6; ++seat)
        if (std::ranges::none_of(seen.at("seats"), [&](const Json& one) { return one.at("seatindex") == seat; }))
            neighbour.buyIn(seat);
    world.run(0.5);
    // The player has paid nothing so far. His request has to come after the neighbour's, or he
    // would simply get the seat.
    ASSERT_EQ(world.deposits(), 0);
    ASSERT_TRUE(world.tap(multiplayer::translate("sitdown")));
    world.run(0.5);
    // The refusal comes as a message. Once it is closed, the empty seats must answer to taps
    // again, and the second buy-in must really take a deposit.
    EXPECT_TRUE(world.tap("OK"));
    world.run(0.5);
    EXPECT_TRUE(choosesSeat());
    EXPECT_TRUE(world.tap(multiplayer::translate("sitdown")));
    world.run(0.5);
    EXPECT_GT(world.deposits(), 0);
}

// When a player comes back to the table, the server has forgotten the player's shots, and never reports how they end.
TEST(FishingTable, RemovesTheShotsOfAPlayerWhoComesBack) {
    Stage stage;
    const char* game = "fishing_castrevel2_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(isAskedToBuyIn(world, game));
    const auto* table = world.find<multiplayer::ServerTable>();
    const Json seen = table->shownTable();
    Neighbour neighbour(world, game, seen);
    neighbour.buyIn(0);
    for (int shot = 1; shot <= 3; ++shot)
        neighbour.send(multiplayer::ask::shoot, {{"shot", shot}, {"angle", 0.5}, {"power", 5}});
    world.run(0.3);
    // A copy, because the iterator below points into it and is used until the end of the test,
    // while the shown table changes with the server's messages.
    const Json seats = table->shownTable().at("seats");
    const auto his = std::ranges::find_if(seats, [](const Json& one) { return one.at("name") == "Linh"; });
    ASSERT_TRUE(his != seats.end());
    const auto flying = [&] { return world.find<multiplayer::fishing::Sea>()->shotsInFlight(his->at("seatindex")); };
    EXPECT_EQ(flying(), 3);
    // Joins a second time as the same neighbour, which is the coming back. The object itself is
    // dropped at once, as only its joining matters. The shots in flight must fall from three to
    // none.
    Neighbour(world, game, seen);
    world.run(0.3);
    EXPECT_EQ(flying(), 0);
}

// The lobby's first request may be answered before the game server has returned the deposit. Over real sockets, that is
// certain here: the game server looks at them too seldom.
TEST(LeftTable, AddsTheDepositToTheShownBalanceAtOnce) {
    const auto byButton = [](World& world) {
        world.tapPicture(multiplayer::backButton.key);
        world.run(0.3);
        EXPECT_TRUE(world.tap(multiplayer::translate("leave")));
    };
    // The ways to leave differ in who ends the connection: the player by the button, the client
    // when it is called to the lobby, or the network by a cut. In each of them the deposit must be
    // back in the balance shown.
    const struct {
        const char *name, *brand;
        std::function<void(World&)> leave;
        bool overSockets = false;
    } cases[] = {
        {"to a lobby with tiles", "tolvane_my_kiosk", byButton},
        {"to a lobby with wallets", "pellory", byButton},
        {"called away", "pellory", [](World&) { backToLobby(); }},
        {"by a break", "tolvane_my_kiosk",
         [](World& world) {
             world.connections.cut();
             world.run(0.5);
             EXPECT_TRUE(world.tap("OK"));
         }},
        {"over real sockets", "tolvane_my_kiosk", byButton, true},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Stage stage;
        const char* game = "p2p_gaple_multiplayer";
        World world(stage, c.brand, World::Media::blank);
        const auto rest = [](int milliseconds) {
            std::this_thread::sleep_for(std::chrono::milliseconds(milliseconds));
        };
        // Declared after the world and thus destroyed before it, because its callback uses the
        // world's server.
        std::optional<standin::multiplayer::SocketServer> sockets;
        if (c.overSockets) {
            // The pause of ten milliseconds before each look at the game server makes it slow to
            // return the deposit, so the lobby asks for the balance first.
            sockets.emplace([&](const auto& use) { rest(10), world.server.withGameServer(use); });
            // An empty dial makes the client open real sockets. This and the changed port must be
            // set before the player sits down, since the client connects then.
            Connection::dial = {};
            world.server.follow({.action = "mgameserver", .edit = [port = sockets->port()](Json& reply) {
                                     reply["gameserver"]["port"] = port;
                                 }});
            // The world's ticks take next to no real time, but sockets need some to carry the
            // messages.
            world.afterTick = [&] { rest(2); };
        }
        ASSERT_TRUE(sitsDown(world, game));
        world.run(8);
        ASSERT_GT(world.deposits(), 0);
        c.leave(world);
        // Both must hold: the server keeps no deposit any more, and the lobby shows the same
        // balance as the server has. A balance fetched too early would fail the second.
        const auto whole = [&] {
            return world.deposits() == 0 && world.balanceShown() == world.written(world.balance(game));
        };
        // Without sockets a tenth of a second must do, so the client can't wait for some later
        // request.
        EXPECT_TRUE(world.runUntil(whole, c.overSockets ? 4 : 0.1));
    }
}

// A player must have time to read the message and close it before he can bet again.
TEST(NewsOfMoney, TakesNothingFromTheTimeForBets) {
    const struct {
        const char* game;
        double seconds;
    } cases[] = {{"casino_groupbull_multiplayer", 14}, {"p2p_thebull_multiplayer", 3.5}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.game);
        Stage stage;
        World world(stage, brandListing(c.game), World::Media::blank);
        ASSERT_TRUE(sitsDown(world, c.game));
        ASSERT_TRUE(getsTurn(world));
        const auto* table = world.find<multiplayer::ServerTable>();
        const auto mayBet = [&] { return table->shownTable().contains("legal"); };
        world.run(1);
        // Taps the smallest stake, so that the player has a bet in this hand when the money
        // arrives.
        world.tap(world.written(numberOf(field(table->shownTable(), "legal", "minbet"))));
        world.server.transact("mira", {.type = "topup", .amount = 1});
        ASSERT_TRUE(world.runUntil([&] { return world.sees(world.newsOf("topup", 1)); }, 40));
        // Fails if the player may bet when the message appears, or if he may within the given
        // seconds after it. In the first game, at least 14 seconds must remain for reading.
        EXPECT_FALSE(mayBet() || world.runUntil(mayBet, c.seconds));
    }
}

// The server calls nobody out of a hand, but a hand may have been dealt after the server sent its call to the treasure
// box.
TEST(TableInAHand, DelaysACallToATreasureBox) {
    Stage stage;
    const char* game = "casino_texas_multiplayer";
    World world(stage, "pellory", World::Media::blank);
    ASSERT_TRUE(sitsDown(world, game));
    const auto* table = world.find<multiplayer::ServerTable>();
    ASSERT_TRUE(table && world.runUntil([&] { return table->inHand(); }, 300));
    // Atomic, so that the reply may be edited on another thread than the one that waits for it
    // here.
    std::atomic<bool> called = false;
    // Set only once the hand runs, so that the call surely arrives during the hand.
    world.server.follow({.action = "mgamemeta", .edit = [&called](Json& reply) {
                             reply["treasurebox"] = "Y";
                             called = true;
                         }});
    ASSERT_TRUE(world.runUntil([&] { return called.load(); }, 20));
    world.run(1);
    EXPECT_EQ(world.screen(), game);

    // The end of the hand alone must not take the player away: four seconds later he is still at
    // the table, and only then may the call be followed, within a minute.
    ASSERT_TRUE(world.runUntil([&] { return !table->inHand(); }, 300));
    world.run(4);
    EXPECT_EQ(world.screen(), game) << "before he has seen how it ended";
    EXPECT_TRUE(world.runUntil([&] { return world.screen() != game; }, 60));
}

TEST(TableInAHand, LetsTheClientEndWhileACallToATreasureBoxWaits) {
    Stage stage;
    const char* game = "casino_texas_multiplayer";
    World world(stage, "pellory", World::Media::blank);
    ASSERT_TRUE(sitsDown(world, game));
    const auto* table = world.find<multiplayer::ServerTable>();
    // Edits up to a hundred replies, because the call must still be there when the hand ends,
    // however often the client asks until then.
    world.server.follow({.action = "mgamemeta", .times = 100, .edit = [](Json& reply) { reply["treasurebox"] = "Y"; }});
    ASSERT_TRUE(table && world.runUntil([&] { return table->inHand(); }, 300));
    ASSERT_TRUE(world.runUntil([&] { return !table->inHand(); }, 300));
    world.run(1);
    EXPECT_EQ(world.screen(), game);
    // One second after the hand, the call is still waiting. The client ends at just this moment
    // and must get through it.
    world.restart();
}

TEST(TableOfAnEndedSession, LeadsToTheLoginWithOneMessage) {
    Stage stage;
    World world(stage, "pellory", World::Media::blank);
    ASSERT_TRUE(sitsDown(world, "casino_texas_multiplayer"));
    world.run(10);
    ASSERT_GT(world.deposits(), 0);
    // A new session of the same user ends the one that the client holds, while a deposit still
    // lies at the table.
    world.server.openSession("mira");
    world.run(10);
    EXPECT_TRUE(world.sees(errorText("deposit_kept")));
    EXPECT_TRUE(world.tap("OK"));
    world.run(1);
    EXPECT_EQ(world.screen(), Enviroment::brand().loginId);
    // A second message would have a button to tap too, so this tap must find none.
    EXPECT_FALSE(world.tap("OK"));
}

}  // namespace
