// Tests the shared tables, whose rounds run on the server's clock: their timing, and replies that come late or damaged.
#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "tour/reading.h"
#include "tour/tables/Play.h"

#include <gtest/gtest.h>

namespace sharedTables {
namespace {

using namespace std::chrono_literals;
using tables::ButtonAct;

// Sets up a world with blank media and a player who stands in the lobby; each test sits down by
// itself, so that it can bend the server's replies first. The order of the fields matters, as
// `world` draws on `stage`, `player` acts in `world`, and `play` and `anyArea` are read from the
// player's table.
struct AtSharedTable : testing::Test {
    Stage stage;
    World world;
    TablePlayer player;
    const TablePlay play = playOf(player.spec);
    const std::string anyArea = play.rounds.front().bets.front().area;

    explicit AtSharedTable(std::string_view table = "roulette_36_syncres", std::string_view brand = "tolvane_my_kiosk")
        : world(stage, brand, World::Media::blank), player(world, table) {
        world.enterLobby();
    }
    void sitDown() {
        player.enterAt(0);
        player.startPlaying();
    }
    // Overwrites one value, named by its JSON pointer, in the next `times` replies to `action`.
    // The edit runs when a reply is made, long after this call has returned, so it holds copies of
    // its arguments.
    void spoil(const char* action, const char* path, Json value, int times = 1) {
        world.server.follow({.action = player.actionName(action), .times = times, .edit = [=](Json& reply) {
                                 reply[Json::json_pointer(path)] = value;
                             }});
    }
    std::string total() const { return player.bar().totalField().text(); }
};

// Runs a test once for each table in the list at `INSTANTIATE_TEST_SUITE_P`.
struct AtEverySharedTable : AtSharedTable, testing::WithParamInterface<const char*> {
    AtEverySharedTable() : AtSharedTable(GetParam()) {}
};

TEST_P(AtEverySharedTable, SendsEachRequestAtItsSecond) {
    // The seconds count from the init request, not from the start of the round. Polls come every 3
    // seconds up to 9, and baccarat adds one at 13, a second before the 14 that is set below.
    const std::map<std::string_view, std::string> expected{
        {"roulette_36_syncres", "betting 0, betting 3, betting 6, betting 9, result 17, "},
        {"casino_baccarat_syncres", "betting+ 0, betting+ 3, betting+ 6, betting+ 9, betting+ 13, result 17, "},
        {"casino_dragontiger_syncres", "betting+ 0, betting+ 3, betting+ 6, betting+ 9, result 17, "},
        {"casino_sedie_syncres", "betting 0, betting 3, betting 6, betting 9, result 17, "}};
    std::string asked;  // the actions that were requested, each with its second; "+": the request names the wallet
    standin::Clock::Time entered;
    world.server.improvise([&](const standin::Call& call) {
        if (call.module == "lobby") return standin::Script{};
        const auto now = world.server.clock().now();
        if (call.action != player.actionName("init")) {
            // Cuts the game's name off the end: "bettingroulette" becomes "betting".
            asked += call.action.substr(0, call.action.size() - player.spec.clock->game.size());
            // The division drops fractions, so a request 3.05 seconds after init counts as 3.
            asked += (call.fields.contains("ptype") ? "+ " : " ") + std::to_string((now - entered) / 1s) + ", ";
            return standin::Script{};
        }
        entered = now;
        // Fixes the betting time, so that the expected seconds don't depend on when exactly the
        // player comes in.
        return standin::Script{.edit = [](Json& reply) { reply["game"]["interval"]["placebet"] = 14; }};
    });
    player.enterAt(6);
    world.run(20);
    // The function refers to locals of this test, while `world` lives on after the test's body.
    world.server.improvise({});
    EXPECT_EQ(asked, expected.at(player.spec.id));
}

// The client may be late, so that the server already lists the bets of the next round.
TEST_P(AtEverySharedTable, KeepsThePlayerUntilTheResultThoughPollsListNoBets) {
    sitDown();
    player.place(anyArea);
    player.draw();
    EXPECT_FALSE(player.mayLeave());
    // Covers every poll of the round. An empty list must not be taken as a sign that the confirmed
    // bet is gone.
    spoil("betting", "/game/betstakes", Json::object(), 100);
    while (player.betting()) {
        EXPECT_FALSE(player.mayLeave());
        world.run(1);
    }
    // Both conditions together are met only in a new round, since the confirmed bet holds the
    // player in this one.
    EXPECT_TRUE(world.runUntil([&] { return player.betting() && player.mayLeave(); }, 70));
    EXPECT_EQ(player.shown(), player.balance());
}

TEST_P(AtEverySharedTable, KeepsTheServersTimeThroughAStall) {
    sitDown();
    world.run(1);
    const int before = player.secondsLeft();
    // The server's clock goes on for 6 seconds while the client gets no tick. The single tick
    // after it must catch up at once, give or take a second for rounding.
    world.stall(6);
    world.run(0);
    EXPECT_NEAR(player.secondsLeft(), before - 6, 1);

    const Money balance = player.balance();
    player.place(anyArea);
    player.draw();
    // Half an hour spans many rounds. The client must still finish the one with the bet instead of
    // taking up betting where it stopped.
    world.stall(1800);
    world.run(0);
    EXPECT_FALSE(player.betting());
    // The stake had left the account before the stall, hence the 500 less.
    watchRound(player, play, balance - 500);
}

TEST_P(AtEverySharedTable, ShowsARoundWhoseResultCantBeReadAtFirst) {
    sitDown();
    player.place(anyArea);
    player.draw();
    // Damages one reply only: "abc" is no amount. The next reply is sound, and the round must be
    // shown from it.
    spoil("result", "/game/result/winamt", "abc");
    watchRound(player, play, player.balance());
}

TEST_P(AtEverySharedTable, LetsThePlayerLeaveWhenNoRoundComes) {
    // `message` tells whether the client reports the damaged reply. 31'000'000 seconds are about
    // 359 days; in the last case the close already lies 2 seconds back and the result is due at
    // once, which looks like a valid round.
    const struct {
        const char* name;
        const char* path;
        Json value;
        bool message;
    } cases[] = {
        {"no round is named", "/game/gamematchid", nullptr, true},
        {"a wait of a year", "/game/interval", {{"placebet", 0}, {"nomorebet", 31'000'000}, {"onresult", 0}}, true},
        {"the clock stands", "/game/interval", {{"placebet", 0}, {"nomorebet", -2}, {"onresult", 0}}, false},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        spoil("init", c.path, c.value);
        player.enterAt(0);
        // `tap` tells whether there was an OK, so this checks the message and closes it in one go.
        EXPECT_EQ(world.tap("OK"), c.message);
        player.closeRules();
        world.run(0.4);
        // Where the table still takes bets, the player makes one, so that the way out is also
        // tested with a bet that no result may ever settle.
        if (player.betting()) player.place(anyArea), player.draw();
        world.run(70);
        ASSERT_TRUE(world.tapPicture("btn_back"));
        ASSERT_EQ(world.screen(), "lobby_tolvane");
    }

    sitDown();
    // Now the player sits at a sound table, and it is the init of the following round that is
    // refused.
    world.server.follow({.action = player.actionName("init"), .status = "error", .error = "game_maintenance"});
    ASSERT_TRUE(world.runUntil([&] { return world.sees(errorText("game_maintenance")); }, 70));
    world.tap("OK");
    world.run(0.5);
    player.tapAt(middleOf(*player.areas().find(anyArea)));
    EXPECT_EQ(total(), shownMoney(0)) << "a chip would never play";
    EXPECT_FALSE(player.tryToPress(ButtonAct::commit)) << "it would carry the id of the finished round";
    // Though no round runs, the client must keep asking for the balance, or the 700 would never
    // show.
    world.server.transact("mira", {"topup", 700});
    EXPECT_TRUE(world.runUntil([&] { return player.shown() == player.balance(); }, 10));
    world.run(0.5);
    world.tap("OK");
    EXPECT_TRUE(world.tapPicture("btn_back"));
    EXPECT_EQ(world.screen(), "lobby_tolvane");
}

// A message's button lies over the middle of the table.
TEST_P(AtEverySharedTable, StakesNoChipForASecondTapOnAMessage) {
    sitDown();
    player.place(anyArea);
    player.press(ButtonAct::commit);
    ASSERT_TRUE(world.runUntil([&] { return world.sees("OK"); }, 3));
    world.run(0.5);
    const Node* label = world.find([](Node& node) {
        const auto* text = dynamic_cast<const Text*>(&node);
        return text && text->text() == "OK";
    });
    // Taken while the message is open, because its label goes away with the first tap.
    const Point ok = middleOf(*label);
    // The first tap closes the message, and the second meets the table beneath. The total must
    // stay at the 500 that were confirmed.
    for (int tap = 0; tap < 2; ++tap) player.tapAt(ok);
    EXPECT_FALSE(world.sees("OK"));
    EXPECT_EQ(total(), shownMoney(500));
}

TEST_P(AtEverySharedTable, ShowsBetsWhoseConfirmationCameLateOrDamaged) {
    sitDown();
    for (const int times : {1, 2}) {
        // 7 is no list of bets, so the client can't read from this reply what has been staked.
        spoil("placebet", "/game/betstakes", 7, times);
        player.place(anyArea);
        player.press(ButtonAct::commit);
        ASSERT_TRUE(world.runUntil([&] { return world.sees("OK"); }, 3));
        // After one damaged reply the stake must be in the total as soon as the message is there.
        // After two, it is enough that a poll brings it later.
        EXPECT_TRUE(times == 2 || total() == shownMoney(500)) << "or he would bet again";
        world.run(0.5);
        world.tap("OK");
        world.run(0.5);
    }
    EXPECT_TRUE(world.runUntil([&] { return total() == shownMoney(1'000); }, 4)) << "the next poll tells of it";
    EXPECT_EQ(player.shown(), player.balance());

    // The second half is about a late reply: with 1 second left and a delay of 3, the confirmation
    // arrives about 2 seconds after the close.
    player.place(anyArea, 2);
    world.runUntil([&] { return player.secondsLeft() == 1; }, 20);
    world.server.follow({.action = player.actionName("placebet"), .delay = 3s});
    player.press(ButtonAct::commit);
    world.run(3.1);
    EXPECT_TRUE(player.sees(player.spec.clock->noMoreBet));
    // The message names this bet alone, 1'000, while the total below holds all three: 500 + 500 +
    // 1'000.
    EXPECT_TRUE(world.sees(": " + shownMoney(1'000)) && world.tap("OK"));
    EXPECT_EQ(total(), shownMoney(2'000));
    EXPECT_EQ(player.lyingOn(anyArea), 2'000);
    EXPECT_EQ(player.shown(), player.balance());
    EXPECT_FALSE(player.betting());
}

// When the refusal comes, the server has drawn, and the balance in its reply includes the win.
TEST_P(AtEverySharedTable, DoesNotRevealTheWinInALateRefusal) {
    sitDown();
    player.place(anyArea);
    world.server.follow({.action = player.actionName("placebet"), .outcome = play.rounds.front().outcome});
    player.draw();
    // The first 500 are already deducted here, and the win isn't shown yet. This is the amount
    // that must stay until the ball or the cards have told the result.
    const Money before = player.shown();
    world.runUntil([&] { return player.secondsLeft() == 1; }, 20);
    player.place(anyArea);
    world.server.follow({.action = player.actionName("placebet"),
                         .status = "error",
                         .error = "nomorebet_allowed",
                         .delay = 3s,
                         .edit = [=](Json& reply) { reply["user"]["pointa"] = before + 1'000; }});
    player.press(ButtonAct::commit);
    ASSERT_TRUE(world.runUntil([&] { return world.sees(errorText("nomorebet_allowed")); }, 4));
    // Had the client adopted the balance from the refusal, it would show 1'000 more.
    EXPECT_EQ(player.shown(), before);
    // The refused chip is off the table, and the first bet still plays.
    EXPECT_EQ(total(), shownMoney(500));
    world.run(0.5);
    world.tap("OK");
    watchRound(player, play, before);
}

// A player without a bet may read on.
TEST_P(AtEverySharedTable, ClosesTheRulesWhenTheResultOfABetComes) {
    sitDown();
    // The pass without a bet comes last, because it leaves the rules open.
    for (const bool bet : {true, false}) {
        if (bet) player.place(anyArea), player.draw();
        gameInfo.guideDisplay();
        ASSERT_TRUE(world.runUntil([&] { return player.sees(player.spec.clock->noMoreBet); }, 40));
        EXPECT_TRUE(world.find<tables::RulesGuide>());
        ASSERT_TRUE(world.runUntil([&] { return !player.sees(player.spec.clock->noMoreBet); }, 20));
        // The notice goes when the result comes. The rules must be gone at that moment exactly if
        // there was a bet.
        EXPECT_EQ(world.find<tables::RulesGuide>() == nullptr, bet);
        ASSERT_TRUE(world.runUntil([&] { return player.betting() && player.secondsLeft() > 0; }, 70));
    }
}

TEST_P(AtEverySharedTable, HoldsNobodyWithoutABetWhileTheResultIsLate) {
    sitDown();
    world.server.follow({.action = player.actionName("result"), .delay = 25s});
    ASSERT_TRUE(world.runUntil([&] { return !player.betting(); }, 30));
    EXPECT_FALSE(player.mayLeave());
    // The reply is held back for 25 seconds, so a player who may go within 15 has been released
    // before it came.
    EXPECT_TRUE(world.runUntil([&] { return player.mayLeave(); }, 15));
}

TEST_P(AtEverySharedTable, ShowsNoBetThatIsOverToAPlayerWhoComesBack) {
    sitDown();
    player.place(anyArea);
    player.draw();
    backToLobby();
    // Second 30 lies after the result, in the wait for the next round, so the confirmed bet has
    // been settled in the meantime.
    player.enterAt(30);
    player.closeRules();
    world.run(1);
    ASSERT_TRUE(player.sees(player.spec.clock->waiting));
    EXPECT_EQ(total(), shownMoney(0));
}

INSTANTIATE_TEST_SUITE_P(Tables, AtEverySharedTable,
                         testing::Values("roulette_36_syncres", "casino_baccarat_syncres", "casino_dragontiger_syncres",
                                         "casino_sedie_syncres"),
                         [](const auto& table) { return table.param; });

TEST_F(AtSharedTable, HidesTheWinInALateConfirmationUntilTheShowEnds) {
    sitDown();
    player.place("red");
    world.runUntil([&] { return player.secondsLeft() == 1; }, 20);
    // With 1 second left at the press, the reply arrives about 8 seconds after the close, when the
    // server has already drawn.
    world.server.follow({.action = "placebetroulette", .outcome = "win", .delay = 9s});
    const Money before = player.balance();
    player.press(ButtonAct::commit);
    ASSERT_TRUE(world.runUntil([&] { return world.sees(langTranslate("betsuccessful")); }, 10));
    // The account has lost the stake of 500 and gained 1'000, but the display may show only the
    // loss.
    EXPECT_EQ(global.credit, before + 500);
    EXPECT_EQ(player.shown(), before - 500) << "the ball still runs";
}

// The player leaves the message open, or it comes after the close.
TEST_F(AtSharedTable, HidesNoResultBehindTheMessageAboutABet) {
    sitDown();
    for (const bool late : {false, true}) {
        player.place("red");
        if (late) world.runUntil([&] { return player.secondsLeft() == 1; }, 20);
        // The reply comes about a second after the close. In the first pass it comes while betting
        // is still open.
        if (late) world.server.follow({.action = "placebetroulette", .delay = 2s});
        player.press(ButtonAct::commit);
        ASSERT_TRUE(world.runUntil([&] { return world.sees(langTranslate("betsuccessful")); }, 3));
        // `runUntil` must fail here: the message may not close by itself within 2.5 seconds.
        EXPECT_FALSE(world.runUntil([&] { return !world.sees("OK"); }, 2.5)) << "he has to read it";
        // Nobody taps OK, so the client itself has to take the message away after the close.
        ASSERT_TRUE(world.runUntil([&] { return !world.sees("OK") && !player.betting(); }, 20));
        EXPECT_TRUE(player.sees(player.spec.clock->noMoreBet)) << "no result has come yet";
        EXPECT_EQ(total(), shownMoney(500));
        ASSERT_TRUE(world.runUntil([&] { return player.betting() && player.secondsLeft() > 0; }, 70));
    }
}

// The device sleeps until bets have closed.
TEST_F(AtSharedTable, ClosesTheMessageAboutABetAfterASleep) {
    sitDown();
    player.place("red");
    player.press(ButtonAct::commit);
    ASSERT_TRUE(world.runUntil([&] { return world.sees("OK"); }, 3));
    // Jumps to the close without a tick in between, so the client can't have seen the last seconds
    // pass.
    world.stall(player.secondsLeft());
    EXPECT_TRUE(world.runUntil([&] { return !world.sees("OK"); }, 2));
}

TEST_F(AtSharedTable, TellsOfATopUpWhenTheResultHasBeenSeen) {
    sitDown();
    player.place("red");
    player.draw();
    world.server.transact("mira", {"topup", 700});
    // The money itself shows at once; what has to wait is the message about it.
    ASSERT_TRUE(world.runUntil([&] { return player.shown() == player.balance(); }, 8));
    // `runUntil` must fail here: for 25 seconds the round goes on without a message. It may come
    // in the 30 seconds after that, when the chips have been cleared away.
    EXPECT_FALSE(world.runUntil([&] { return world.sees("OK"); }, 25));
    EXPECT_TRUE(world.runUntil([&] { return world.sees("OK"); }, 30));
    EXPECT_EQ(player.lyingOn("red"), 0);
}

TEST_F(AtSharedTable, ShowsNoRoundTwice) {
    Json first;
    // Keeps the id of the round at which the player sits down. `first` must be filled before
    // `spoil` below copies it.
    world.server.follow({.action = "initroulette", .edit = [&](Json& reply) { first = reply["game"]["gamematchid"]; }});
    sitDown();
    // The next init names the finished round again, as if its bets had closed long ago and its
    // result were due in 9 seconds.
    spoil("init", "/game",
          {{"gamematchid", first}, {"interval", {{"placebet", -25}, {"nomorebet", -22}, {"onresult", 9}}}});
    world.runUntil([&] { return !player.betting(); }, 30);
    ASSERT_TRUE(world.runUntil([&] { return player.betting(); }, 60));
    // For 9 seconds the table must stay open without a countdown and let the player go, instead of
    // replaying the round. The countdown starts only with a new one.
    EXPECT_FALSE(
        world.runUntil([&] { return player.secondsLeft() > 0 || !player.betting() || !player.mayLeave(); }, 9));
    EXPECT_TRUE(world.runUntil([&] { return player.secondsLeft() > 0; }, 2));
}

TEST_F(AtSharedTable, RemovesOnlyUnconfirmedChips) {
    sitDown();
    player.place("red");
    player.draw();
    player.place("red", 2);
    // The first hold takes away the two loose chips. The second finds only the confirmed one and
    // must leave it.
    for (int times = 0; times < 2; ++times) {
        player.hold("red");
        EXPECT_EQ(player.lyingOn("red"), 500);
        EXPECT_EQ(player.shown(), player.balance());
        EXPECT_FALSE(player.aliveButtons().contains(ButtonAct::commit)) << "there is nothing to confirm";
    }
}

TEST_F(AtSharedTable, RepeatsTheLatestBetsBeforeTheServerOffersThem) {
    sitDown();
    player.place("red");
    player.draw();
    ASSERT_TRUE(world.runUntil([&] { return !player.betting(); }, 40));
    // The server's reply to init is still 4 seconds away when REBET is pressed, so the bets must
    // come from the client's own memory.
    world.server.follow({.action = "initroulette", .delay = 5s});
    ASSERT_TRUE(world.runUntil([&] { return player.betting(); }, 60));
    world.run(1);
    player.press(ButtonAct::rebet);
    EXPECT_EQ(player.lyingOn("red"), 500);
}

TEST_F(AtSharedTable, DoublesABetWithMoneyFromATopUp) {
    const auto move = [&](const char* type, Money amount) {
        world.server.transact("mira", {type, amount});
        EXPECT_TRUE(world.runUntil([&] { return world.sees("OK"); }, 10) && world.tap("OK"));
        world.run(0.5);
    };
    // Leaves exactly one chip's worth. The chip on "red" uses it up, so only the money that
    // arrives afterwards can pay for the doubling.
    move("withdrawal", player.balance() - 500);
    sitDown();
    player.place("red");
    move("topup", 500);
    stage.tap(*player.bar().button(ButtonAct::doubled));
    world.run(0.1);
    EXPECT_EQ(player.lyingOn("red"), 1'000);
}

struct AtCallingTable : AtSharedTable {  // a table at a brand whose lobby calls players to the treasure box, a bonus
    AtCallingTable() : AtSharedTable("roulette_36_syncres", "pellory") {}
};

// The box is announced while the bet is still open. `drawn` is set when the server answers the
// request for the result, which must have happened before the lobby appears.
TEST_F(AtCallingTable, CallsToATreasureBoxOnlyAfterTheDraw) {
    bool drawn = false;
    sitDown();
    player.place("red");
    player.draw();
    world.server.follow({.action = "mgamemeta", .outcome = "treasurebox"});
    world.server.follow({.action = player.actionName("result"), .edit = [&](Json&) { drawn = true; }});
    ASSERT_TRUE(world.runUntil([&] { return world.screen() == "lobby_pellory"; }, 60));
    EXPECT_TRUE(drawn);
}

TEST_F(AtCallingTable, LetsAPlayerWhoKeepsTappingOpenAChest) {
    bool opened = false;
    sitDown();
    world.server.follow({.action = "mgamemeta", .outcome = "treasurebox"});
    // The request for the prize is the sign that a chest was opened.
    world.server.follow({.action = "redeemprize", .edit = [&](Json&) { opened = true; }});
    ASSERT_TRUE(world.runUntil([&] { return world.screen() == "lobby_pellory"; }, 60));
    world.tapOn({480, 400}, 20, 0.45);
    EXPECT_TRUE(opened);
}

struct AtSharedSedie : AtSharedTable {
    AtSharedSedie() : AtSharedTable("casino_sedie_syncres") {}
};

TEST_F(AtSharedSedie, ReportsAChipThatIsTooDear) {
    // 700 pay for the first chip of 500 but not for a second, so only one may lie on the table.
    world.server.transact("mira", {"withdrawal", player.balance() - 700});
    // The condition itself taps, and it ends the wait as soon as there was an OK to close.
    world.runUntil([&] { return world.tap("OK"); }, 10);
    sitDown();
    player.place("even_number", 2);
    EXPECT_TRUE(world.sees(langText("insufficientfunds")));
    EXPECT_EQ(total(), shownMoney(500));
}

TEST_F(AtSharedSedie, DrawsTheLastColumnsOfItsRoad) {
    Json throws = Json::array();  // the newest throw first
    for (int round = 0; round < 7; ++round) throws.push_back("RRRR");
    // Read from the oldest throw, these 28 alternate and so fill a column each, 0 to 27. The seven
    // equal throws then go five rows down column 28 and turn right along the lowest row into
    // columns 29 and 30.
    for (int round = 0; round < 28; ++round) throws.push_back(round % 2 ? "WWRR" : "WRRR");
    spoil("init", "/game/lastresult", throws);
    sitDown();
    world.run(1);
    const Node& road = player.layer(tables::Layer::history);
    EXPECT_EQ(player.picturesIn(road, {"2", "3"}).size(), 21u) << "columns 7 to 27";
    const Node* newest = player.find(road, {"4", Media::Game});
    // The newest throw is in column 30. The first column still shown is 7, which puts it at place
    // 23, in row 4 counted from 0: x is 850 and y is 213.
    EXPECT_EQ(newest->toStage({}).x, 68 + 34 * 23);
    EXPECT_EQ(newest->toStage({}).y, 71 + 10 + 33 * 4);
}

}  // namespace
}  // namespace sharedTables
