// Every betting table against the operator.
#include "client/global.h"
#include "client/widget/casino/RulesGuide.h"
#include "records/tables/TableSpec.h"
#include "tour/TablePlayer.h"

#include <gtest/gtest.h>

namespace {

constexpr const char* tableBrand = "tolvane_my_kiosk";

struct Round {
    const char* name;
    const char* bet;
    standin::Script draw;
    Money gain;  // of a chip of 500
};

struct AtTable : testing::Test {
    Stage stage;
    World world{stage, tableBrand, World::Media::blank};
    // Must stay below `world`, because it keeps a reference to it.
    TablePlayer player;

    explicit AtTable(std::string_view table = "roulette_36") : player(world, std::string(table)) {
        world.login("mira", "mira888");
        world.runUntil([&] { return world.screen() == "lobby_tolvane"; }, 30);
        world.run(0.5);
        // ASSERT_TRUE can't be used in a constructor, so the test body runs even if this fails.
        EXPECT_TRUE(player.enter() && player.startPlaying());
    }
    bool opensAgain() {
        return world.runUntil([&] { return player.betting(); }, 60);
    }
};

struct AtEveryTable : AtTable, testing::WithParamInterface<const tables::TableSpec*> {
    AtEveryTable() : AtTable(GetParam()->id) {}
};

TEST_P(AtEveryTable, EndsEveryRoundOnTheOperatorsBalanceWithOpenBets) {
    // Zero is left out of the count. With 37 pockets there are 36 numbers, so a chip of 500 on the
    // winning one gains 500 * 35 = 17500.
    const Money numbers = Money(std::get<tables::WheelSpec>(GetParam()->stage).pockets.size()) - 1;
    const Round rounds[] = {
        {"a win", "single_8", {.action = "drawroulette", .outcome = "8"}, 500 * (numbers - 1)},
        {"a loss", "single_8", {.action = "drawroulette", .outcome = "lose"}, -500},
        {"a refused draw", "single_8", {.action = "drawroulette", .status = "error", .error = "system_busy"}, 0},
        {"zero", "red", {.action = "drawroulette", .outcome = "0"}, GetParam()->halfBackOnZero ? -250 : -500},
    };
    // The rounds follow one another at the same table, so each also needs the table left usable by
    // the one before.
    for (const Round& round : rounds) {
        SCOPED_TRACE(round.name);
        const Money before = player.balance();
        player.place(round.bet);
        // The chip leaves the shown balance as soon as it is laid, before the spin.
        EXPECT_EQ(player.shown(), before - 500);
        world.server.play(round.draw);
        EXPECT_TRUE(player.press("spin"));
        EXPECT_TRUE(opensAgain());
        // The result is ignored, so a round that shows no such button passes too.
        world.tap("OK");
        EXPECT_EQ(player.shown(), player.balance());
        EXPECT_EQ(player.balance(), before + round.gain);
    }
}

TEST_F(AtTable, CatchesUpWithARoundWhoseResultNeverCame) {
    player.place("red");
    // The answer says ok but names no outcome, so the table can't work out the new balance from
    // it.
    world.server.play({.action = "drawroulette", .outcome = "1", .body = R"({"status":"ok"})"});
    EXPECT_TRUE(player.press("spin"));
    EXPECT_TRUE(opensAgain());
    // The bets may open before the right balance arrives, hence a wait of up to 30 seconds instead
    // of a single comparison.
    EXPECT_TRUE(world.runUntil([&] { return player.shown() == player.balance(); }, 30));
}

TEST_F(AtTable, LetsThePlayerReadTheRulesButNotLeaveWhileTheWheelTurns) {
    player.place("single_8");
    EXPECT_TRUE(player.press("spin"));
    world.run(5);
    // The same button opens the rules on the first pass and closes them on the second. The back
    // button is tapped both times and must leave the player at the table.
    for (const bool open : {true, false}) {
        EXPECT_TRUE(world.tapPicture("btn_help"));
        EXPECT_EQ(world.find<tables::RulesGuide>() != nullptr, open);
        world.tapPicture("btn_back");
        EXPECT_EQ(world.screen(), "roulette_36");
    }
    // The round must still be running here, or the taps above would prove nothing.
    EXPECT_FALSE(player.betting());
    EXPECT_TRUE(opensAgain());
    EXPECT_EQ(player.shown(), player.balance());
}

TEST_P(AtEveryTable, OpensAnewAfterThePlayerWasTakenAwayInMidRound) {
    player.place("single_8");
    EXPECT_TRUE(player.press("spin"));
    world.run(5);
    backToLobby();
    world.run(1);
    EXPECT_EQ(world.screen(), "lobby_tolvane");
    EXPECT_TRUE(player.enter() && player.startPlaying());
    EXPECT_EQ(player.shown(), player.balance());
    EXPECT_TRUE(player.press("rebet")) << "the operator remembers the last bets";
    // The bet laid again is the one chip of 500 from the round that was broken off.
    EXPECT_EQ(player.shown(), player.balance() - 500);
}

// GoogleTest allows only letters, digits and underscores in these names, and no duplicates, so the
// table ids must keep to that.
INSTANTIATE_TEST_SUITE_P(Tables, AtEveryTable, testing::ValuesIn(tables::all()),
                         [](const auto& table) { return std::string(table.param->id); });

}  // namespace
