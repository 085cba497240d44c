// Tests the betting tables against the stand-in, except for the shared ones.
#include "client/global.h"
#include "tour/reading.h"
#include "tour/tables/AtTable.h"

namespace {

using tables::ButtonAct;

// The parameter's id picks the table, so a test written once with TEST_P runs at each table that
// the list at the end of the file names.
struct AtEveryTable : AtTable, testing::WithParamInterface<const tables::TableSpec*> {
    AtEveryTable() : AtTable(GetParam()->id) {}
};

// The rounds follow one another at the same table without a new visit, so balance and history
// carry over from one to the next.
TEST_P(AtEveryTable, ShowsEveryRoundAsTheOperatorDrewIt) {
    for (const TableRound& round : play.rounds) playRound(player, play, round);
}

// After two replies that can't be read, the client gives the draw up.
TEST_P(AtEveryTable, ReportsAFailedDrawAndShowsTheRightBalance) {
    // Both replies are spoilt, since times is 2. The script keeps copies of path and value,
    // because the edit runs after this call has returned.
    const auto spoilt = [this](const char* path, Json value) {
        return standin::Script{
            .action = draw, .times = 2, .edit = [=](Json& reply) { reply[Json::json_pointer(path)] = value; }};
    };
    // In the last three cases the status is left as it was, so the client has to notice by the
    // contents that the reply is no use.
    const std::pair<const char*, standin::Script> cases[] = {
        {"refused", {.action = draw, .status = "error", .error = "unexpected_error"}},
        {"accepted without a result", {.action = draw, .times = 2, .body = R"({"status":"ok"})"}},
        {"a win that is no number", spoilt("/game/result/winamt", "abc")},
        {"a result of nothing but the win", spoilt("/game/result", {{"winamt", 0}})},
        {"bets that are no map", spoilt("/game/betstakes", 7)},
    };
    // With times = 2 the chip must still lie there before each of the two presses, and be gone
    // once betting opens again after the second message.
    for (const auto& [name, script] : cases) {
        SCOPED_TRACE(name);
        player.place(anyArea);
        world.server.follow(script);
        for (int answers = script.times; answers > 0; --answers) {
            EXPECT_FALSE(player.areas().find(anyArea)->bet.empty());
            player.press(ButtonAct::commit);
            ASSERT_TRUE(world.runUntil([&] { return world.sees(errorText("unexpected_error")); }, 5));
            world.run(0.5);
            EXPECT_TRUE(world.tap("OK"));
            world.run(0.5);
        }
        ASSERT_TRUE(opensAgain());
        EXPECT_TRUE(player.areas().find(anyArea)->bet.empty());
        // The header gets up to 30 seconds to agree with the ledger, as the table may open before
        // the balance has been put right.
        EXPECT_TRUE(world.runUntil([&] { return player.shown() == player.balance(); }, 30));
    }
}

// Takes the first round with a negative gain. A table whose rounds have none fails here, before
// the end iterator could be read.
TEST_P(AtEveryTable, ShowsALostRoundWithoutBetsAndPaymentsInTheReply) {
    const auto lost = std::ranges::find_if(play.rounds, [](const TableRound& round) { return round.gain < 0; });
    ASSERT_NE(lost, play.rounds.end());
    // Erasing a key that isn't there does nothing, so one list of names serves tables whose
    // replies name their payments differently.
    const auto shorten = [](Json& reply) {
        reply["jackpot"] = Json::array();
        for (const char* pays : {"winstakes", "win_stakes", "winchipstake_display", "refunds", "refund"})
            reply["game"]["result"].erase(pays);
        reply["game"].erase("betstakes");
    };
    const Money before = player.balance();
    for (const auto& [area, chips] : lost->bets) player.place(area, chips);
    world.server.follow({.action = draw, .outcome = lost->outcome, .edit = shorten});
    player.draw();
    // The comma makes betting() the condition, while the player's fingers get their turn at each
    // check. void() gives both branches of the ?: the same type.
    ASSERT_TRUE(world.runUntil([&] { return play.meanwhile ? play.meanwhile(player) : void(), player.betting(); }, 90));
    EXPECT_FALSE(world.sees("OK"));
    // The gain of a lost round is negative, so adding it takes the stake off the balance.
    EXPECT_EQ(player.shown(), before + lost->gain);
}

// A draw may be asked for twice here, yet the ledger must change by the gain of one round. In the
// first case the client repeats the request itself; in the others the player draws again with the
// chips that still lie there.
TEST_P(AtEveryTable, PaysOnceAndShowsARoundWhoseReplyWasLost) {
    const TableRound& round = play.rounds.front();
    const struct {
        const char* name;
        standin::Script script;
        double waits;  // until a message asks the player to try again; 0: the client repeats the request by itself
    } cases[] = {
        {"on its way", {.drop = standin::Drop::unanswered}, 0},
        {"until he asks again", {.delay = std::chrono::seconds(35)}, 31},
        {"in a reply that tells no result", {.body = R"({"status":"ok"})"}, 5},
    };
    // The script is copied because action and outcome differ from table to table, while the cases
    // hold just the way in which the reply gets lost.
    for (const auto& [name, lost, waits] : cases) {
        SCOPED_TRACE(name);
        const Money before = player.balance();
        for (const auto& [area, chips] : round.bets) player.place(area, chips);
        standin::Script script = lost;
        script.action = draw;
        script.outcome = round.outcome;
        world.server.follow(script);
        player.draw();
        if (waits > 0) {
            // The case with the 35-second delay is long enough to look at the header in between.
            // Its message must come within 3 + 31 seconds, before the late reply does.
            if (waits > 30) {
                world.run(3);
                EXPECT_TRUE(player.headerShowsWaiting());
            }
            ASSERT_TRUE(world.runUntil([&] { return world.sees("OK"); }, waits));
            world.run(0.5);
            EXPECT_TRUE(world.tap("OK"));
            // Once the message is closed the table must be free again: no sign of waiting, and the
            // player may leave or draw anew.
            EXPECT_FALSE(player.headerShowsWaiting());
            EXPECT_TRUE(player.mayLeave());
            player.draw();
        }
        bool shown = false;
        // The check also remembers whether the win field has ever differed from zero. A look after
        // the loop could come too late, when the field is already cleared for new bets.
        const auto over = [&] {
            if (play.meanwhile) play.meanwhile(player);
            shown = shown || player.bar().winField().text() != shownMoney(0);
            return player.betting();
        };
        ASSERT_TRUE(world.runUntil(over, 90));
        EXPECT_TRUE(shown);
        EXPECT_EQ(player.balance() - before, round.gain);
        EXPECT_EQ(player.shown(), player.balance());
    }
}

// The chip to start with comes in the reply to the table's first request, so the player has to
// leave and enter again to get one without it.
TEST_P(AtEveryTable, TakesTheFirstChipWhenTheOperatorNamesNone) {
    backToLobby();
    world.run(1);
    world.server.follow({.action = std::string(player.spec.init), .edit = [](Json& r) { r["game"].erase("dfstake"); }});
    player.enter();
    player.startPlaying(play.meanwhile);
    player.place(anyArea);
    // A chip on the cloth lowers the header at once but the ledger not before the draw, so the
    // difference is the chip's value: 100, not the 500 that other tests stake.
    EXPECT_EQ(player.balance() - player.shown(), 100);
}

// No picture announces it: the player sees it only in his balance, and not before he has seen the round.
TEST_F(AtTable, HidesAJackpotInMoneyUntilTheRoundIsOver) {
    const Money before = player.balance();
    player.place("single_8");
    world.server.follow({.action = draw, .outcome = "8", .edit = [](Json& reply) {
                             Json& result = reply["game"]["result"];
                             reply["jackpot"] = {{"awards", 1}, {"amount", std::exchange(result["winamt"], 0)}};
                             result.erase("winchipstake_display");
                         }});
    player.draw();
    for (; !player.betting(); world.run(0.5)) ASSERT_EQ(player.shown(), before - 500);
    EXPECT_EQ(player.shown(), before + 35 * 500);
}

// He opens them while the draw is on its way, while the wheel turns, or when his win is lit.
TEST_F(AtTable, ShowsNoResultBeneathTheRules) {
    const auto lit = [this] { return player.areas().find("single_8")->lightPanel() != nullptr; };
    // A reply after 3 seconds is still on its way after 1; one without delay finds the wheel
    // turning after 1 second; and 40 seconds are enough for the win to be lit. So the light is
    // expected in the last case alone.
    for (const auto& [delay, seconds] : {std::pair{3, 1}, {0, 1}, {0, 40}}) {
        SCOPED_TRACE(delay + seconds);
        player.place("single_8");
        world.server.follow({.action = draw, .outcome = "8", .delay = std::chrono::seconds(delay)});
        player.draw();
        EXPECT_EQ(world.runUntil(lit, seconds), seconds > 1);
        EXPECT_TRUE(world.tapPicture("btn_help"));
        // A minute beneath the rules must not bring the round to its end: the stake still lies
        // there afterwards, and betting opens later.
        world.run(60);
        EXPECT_TRUE(world.tapPicture("btn_help"));
        EXPECT_FALSE(player.betting());
        EXPECT_EQ(player.lyingOn("single_8"), 500);
        EXPECT_TRUE(opensAgain());
        EXPECT_EQ(player.shown(), player.balance());
    }
}

TEST_F(AtTable, LetsThePlayerReadTheRulesButNotLeaveWhileTheWheelTurns) {
    player.place("single_8");
    player.draw();
    world.run(5);
    // The same button opens the rules and closes them. BACK is tapped in both states, and the
    // result of the tap doesn't matter as long as the screen stays.
    for (const bool open : {true, false}) {
        EXPECT_TRUE(world.tapPicture("btn_help"));
        EXPECT_EQ(world.find<tables::RulesGuide>() != nullptr, open);
        world.tapPicture("btn_back");
        EXPECT_EQ(world.screen(), "roulette_36");
    }
    EXPECT_FALSE(player.betting());
    EXPECT_TRUE(opensAgain());
    EXPECT_EQ(player.shown(), player.balance());
}

// BACK works again by itself, and looks as if it had never been off.
TEST_F(AtTable, LetsAPlayerWhoHasTappedBackDuringTheRoundLeaveAtTheNextTap) {
    player.place("single_8");
    player.draw();
    // The point is taken once and tapped blindly, so that the taps land there whatever state the
    // button is in.
    const Point back = middleOf(player.backButton());
    while (!player.betting()) world.tapOn(back, 1, 0.5);
    world.tapOn(back, 1, 0.5);
    EXPECT_EQ(world.screen(), "lobby_tolvane");
}

// After the first tap the tray slides away over the cloth.
TEST_F(AtTable, StakesNothingWhenAChipIsChosenByTwoTaps) {
    // Child 0 of the tray is left out, so the chips are counted from 1. The last child of the bar
    // is what opens the tray.
    const auto& tray = *player.layer(tables::Layer::tray).children().front();
    for (std::size_t chip = 1; chip < tray.children().size(); ++chip) {
        EXPECT_TRUE(stage.tap(*player.bar().children().back()));
        world.run(1);
        const Point at = middleOf(*tray.children()[chip]);
        for (int tap = 0; tap < 2; ++tap) player.tapAt(at);
        world.run(2);
        // An uncommitted stake lowers the header but not the ledger, so equal amounts prove that
        // the second tap put no chip on the cloth.
        EXPECT_EQ(player.shown(), player.balance()) << "chip " << chip;
    }
}

// The tray takes half a second to slide up.
TEST_F(AtTable, ChoosesTheRightChipWhileTheTraySlidesIn) {
    const auto& tray = *player.layer(tables::Layer::tray).children().front();
    Node& chosen = *player.bar().children().back();
    EXPECT_TRUE(stage.tap(chosen));
    world.run(1);
    // The points are measured with the tray at rest. Below, the taps go to these points while the
    // tray is still on its way.
    const Point second = middleOf(*tray.children()[2]), third = middleOf(*tray.children()[3]);
    player.tapAt(second);
    for (const double soon : {0., 0.1, 0.25, 0.35}) {
        // The two chips alternate, so each choice has to change the value: up for the third, and
        // not up for the second.
        for (const Point& chip : {third, second}) {
            const Money before = player.chosenChip();
            world.run(2);
            EXPECT_TRUE(stage.tap(chosen));
            world.run(soon);
            player.tapAt(chip);
            EXPECT_EQ(player.chosenChip() > before, chip == third) << "after " << soon;
            EXPECT_EQ(player.shown(), player.balance());
        }
    }
}

// After a stall, the ticks that were missed pass at once.
TEST_F(AtTable, StakesAChipForAShortTapAsTheDeviceStalls) {
    // The 14 missed ticks pass while the finger is down. Were they taken for a long press, the
    // chip would go back as with hold(); a short tap adds a second one, which makes 2 * 500.
    player.place(anyArea);
    stage.press(middleOf(*player.areas().find(anyArea)));
    for (int missed = 14; missed > 0; --missed) stage.tick(false);
    stage.runTicks(4);
    stage.release();
    stage.tick();
    EXPECT_EQ(player.lyingOn(anyArea), 1'000);
}

TEST_F(AtTable, StakesMoneyFromATopUp) {
    const Money chip = player.chosenChip();
    const auto move = [&](const char* type, Money amount) {
        world.server.transact("mira", {type, amount});
        EXPECT_TRUE(world.runUntil([&] { return world.sees("OK"); }, 10) && world.tap("OK"));
        world.run(0.5);
    };
    // Leaves money for exactly one chip, so the second one can be paid for by the top-up alone.
    move("withdrawal", player.balance() - chip);
    player.place(anyArea);
    move("topup", chip);
    EXPECT_EQ(player.shown(), chip);
    stage.press(middleOf(*player.areas().find(anyArea)));
    world.run(0.1);
    stage.release();
    world.run(0.1);
    EXPECT_EQ(player.lyingOn(anyArea), 2 * chip);
    EXPECT_EQ(player.shown(), 0);

    // Both chips are lost, which leaves the ledger at 0 and two chips in the bets to repeat. One
    // chip is then placed, and REBET needs the second top-up to bring the area to two.
    world.server.follow({.action = draw, .outcome = "lose"});
    player.draw();
    ASSERT_TRUE(opensAgain());
    move("topup", chip);
    player.place(anyArea);
    move("topup", chip);
    stage.tap(*player.bar().button(ButtonAct::rebet));
    world.run(0.1);
    EXPECT_EQ(player.lyingOn(anyArea), 2 * chip) << "by REBET";
    EXPECT_EQ(player.shown(), 0);
}

// Two chips are worth 1,000 but the ledger holds 700. The header must stop at 0 instead of showing
// -300, and CLEAR must bring back 700 rather than the 1,000 on the cloth.
TEST_F(AtTable, KeepsNoOldBalanceWhenAWithdrawalLeavesLessThanTheChipsAreWorth) {
    player.place(anyArea, 2);
    world.server.transact("mira", {"withdrawal", player.balance() - 700});
    ASSERT_TRUE(world.runUntil([&] { return world.sees("OK"); }, 10) && world.tap("OK"));
    EXPECT_EQ(player.shown(), 0);
    EXPECT_EQ(player.lyingOn(anyArea), 1'000);
    stage.tap(*player.bar().button(ButtonAct::clear));
    world.run(0.1);
    EXPECT_EQ(player.shown(), 700);
}

// Holding the area takes the chip back. With no stake left to subtract, the header has to take
// over the whole new balance.
TEST_F(AtTable, ShowsATopUpAfterThePlayerHasTakenBackHisOnlyChip) {
    player.place(anyArea);
    player.hold(anyArea);
    ASSERT_EQ(player.lyingOn(anyArea), 0);
    world.server.transact("mira", {"topup", 400000});
    ASSERT_TRUE(world.runUntil([&] { return world.sees("OK"); }, 10) && world.tap("OK"));
    EXPECT_EQ(player.shown(), player.balance());
}

TEST_P(AtEveryTable, CanBeEnteredAgainAfterThePlayerWasTakenAwayInMidRound) {
    player.place(anyArea);
    player.draw();
    // Two seconds are too short for the round to end, so the player leaves with a result that he
    // hasn't seen.
    world.run(2);
    backToLobby();
    world.run(1);
    EXPECT_EQ(world.screen(), "lobby_tolvane");
    player.enter();
    player.startPlaying(play.meanwhile);
    EXPECT_EQ(player.shown(), player.balance());
    // Tables without REBET are done here. At the others the remembered bet is the one chip of 500
    // from the round that was broken off.
    if (!player.bar().button(ButtonAct::rebet)) return;
    player.press(ButtonAct::rebet);
    EXPECT_EQ(player.shown(), player.balance() - 500) << "the operator remembers the last bets";
}

// GoogleTest takes letters, digits and underscores in these names and wants each name once, so the
// tables' ids must keep to that.
INSTANTIATE_TEST_SUITE_P(Tables, AtEveryTable, testing::ValuesIn(tables::allAlone()),
                         [](const auto& table) { return std::string(table.param->id); });

}  // namespace
