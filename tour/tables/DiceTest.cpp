// Tests what the dice tables do besides the rounds that the tour plays.
#include "client/global.h"
#include "client/widget/casino/dice/Shaker.h"
#include "client/widget/casino/sounds.h"
#include "client/widget/jackpotprizeAnimation.h"
#include "tour/tables/AtTable.h"

namespace {

using tables::ButtonAct;
using tables::Layer;
using Words = std::vector<std::string>;

// Puts a player at the dice table named by the template argument and adds the means to script a
// draw and to time what follows. A test sets the server's reply, starts the round and then waits
// for one visible event after another. Each wait begins where the last one ended, so the expected
// seconds are intervals and not times since the draw; taking out one wait shifts the next. Layers,
// marked fields and the list of past results show how far the round has come.
template <const char* table>
struct At : AtTable {
    At() : AtTable(table) {}

    void drawWith(std::string outcome, std::function<void(Json&)> edit = {}) {
        world.server.follow({.action = draw, .outcome = std::move(outcome), .edit = std::move(edit)});
        player.draw();
    }
    double secondsUntil(const std::function<bool()>& reached) {
        // Starts at -1 so that the first look makes it 0: something that has already happened
        // takes no time. After 60 seconds without success the test fails, but the ticks counted so
        // far are still returned.
        int ticks = -1;
        EXPECT_TRUE(world.runUntil([&] { return ++ticks, reached(); }, 60));
        return double(ticks) / ticksPerSecond;
    }
    bool marked(const char* area) const {
        return player.areas().find(area)->darkPanel() || player.areas().find(area)->lightPanel();
    }
    bool above(Layer upper, Layer lower) const {
        // Children are stored from the bottom to the top, so whichever of the two layers is met
        // first lies beneath. Both must have the same parent.
        for (const auto& node : player.layer(upper).parent()->children())
            if (node.get() == &player.layer(upper) || node.get() == &player.layer(lower))
                return node.get() == &player.layer(lower);
        return false;
    }
    Node& history() const { return *player.layer(Layer::history).children().front(); }
};

// Named arrays, because a string literal can't be a template argument.
constexpr char sicBo[] = "casino_sicbo", fishPrawnCrab[] = "casino_sicbo_fish_prawn_crab",
               gongJiBao[] = "casino_sicbo_gong_ji_bao", sedie[] = "casino_sedie", belangkai[] = "casino_belangkai",
               fanTan[] = "casino_fantan";
using AtSicBo = At<sicBo>;
using AtFishPrawnCrab = At<fishPrawnCrab>;
using AtGongJiBao = At<gongJiBao>;
using AtSedie = At<sedie>;
using AtBelangkai = At<belangkai>;
using AtFanTan = At<fanTan>;

// The list of past results covers bets, and slides away as soon as it is tapped.
TEST_F(AtFanTan, StakesNothingWhenTheResultsAreTappedAwayTwice) {
    const Point left{380, 150};
    player.tapAt({930, 120});
    world.run(1);
    EXPECT_TRUE(history().holds(stage.root().hit(left)));
    world.tapTwice(left);
    EXPECT_EQ(player.shown(), player.balance());
    world.run(1);
    // The same point takes a bet once the list has gone. Without this, the check above would also
    // pass if no field lay there.
    player.tapAt(left);
    EXPECT_LT(player.shown(), player.balance()) << "a bet lies beneath";
}

// The faces 1, 4, 5 add up to 10 and are called small; 2, 4, 5 make 11 and are called big. A
// triple gets neither call. Sedie calls its winners instead of the faces, the first two of three
// here, and is silent without any. `silence` is the sum of the gaps after the calls.
TEST(Shaker, AnnouncesTheResultAsItsGameDoes) {
    const struct {
        const char* table;
        Words faces, winners, calls;
        double silence;
    } cases[] = {
        {sicBo, {"1", "4", "5"}, {}, {"endSound_1", "endSound_4", "endSound_5", "endSound_small"}, 1.1},
        {sicBo, {"2", "4", "5"}, {}, {"endSound_2", "endSound_4", "endSound_5", "endSound_big"}, 1.1},
        {sicBo, {"4", "4", "4"}, {"any_triple"}, {"endSound_4", "endSound_4", "endSound_4"}, 0.6},
        {gongJiBao, {"5", "2", "5"}, {}, {"endSound_5", "endSound_2", "endSound_5"}, 1.5},
        {sedie, {"R", "R", "R", "R"}, {"even_number", "all_red", "third"}, {"even_number", "all_red"}, 0.6},
        {sedie, {"R", "R", "R", "R"}, {}, {}, 0},
    };
    for (const auto& c : cases) {
        tables::DrawResult drawn;
        drawn.result = tables::Throw{c.faces};
        drawn.winners = c.winners;
        Words calls;
        double silence = 0;
        const auto& shaker = std::get<tables::ShakerSpec>(std::get<tables::DiceSpec>(tables::find(c.table)->show).view);
        for (const auto& [sound, gap] : callsOf(shaker, drawn)) calls.push_back(sound), silence += gap;
        EXPECT_EQ(calls, c.calls);
        EXPECT_DOUBLE_EQ(silence, c.silence) << c.table;
    }
}

TEST_F(AtSicBo, ShowsAPairFirstAndKeepsItsTimes) {
    player.place("single_2");
    world.server.follow({.action = draw, .outcome = "5 1 5"});
    stage.tap(*player.bar().button(ButtonAct::commit));
    secondsUntil([&] { return player.layer(Layer::veil).visible(); });
    EXPECT_TRUE(player.layer(Layer::veil).holds(stage.root().hit({850, 35}))) << "it covers the header's buttons";
    // The throw 5 1 5 is laid out as 5 5 1, with the pair before the odd die.
    EXPECT_EQ(player.picturesIn(player.layer(Layer::show), {"dice1_5", "dice2_5", "dice3_1"}).size(), 3u);
    // Begins with the gaps between the calls and adds the length of each sound. 5 + 5 + 1 is 11,
    // hence the call for big.
    double calls = 1.1;
    for (const char* call : {"endSound_5", "endSound_5", "endSound_1", "endSound_big"}) calls += secondsOf(call);
    EXPECT_NEAR(secondsUntil([&] { return marked("single_2"); }), 5.1 + calls + 1.5, 0.04);
    EXPECT_NEAR(secondsUntil([&] { return player.layer(Layer::veil).visible(); }), 4.9, 0.04);
    EXPECT_TRUE(marked("single_2")) << "through the next shake";
    EXPECT_NEAR(secondsUntil([&] { return player.betting(); }), 7.2, 0.04);
    EXPECT_FALSE(marked("single_2"));

    // 27 pictures are nine throws of three dice. The latest comes first, again with its pair in
    // front.
    const auto listed = player.picturesIn(history(), tables::ids("history_", 1, 6));
    ASSERT_EQ(listed.size(), 27u);
    EXPECT_EQ(Words(listed.begin(), listed.begin() + 3), (Words{"history_5", "history_5", "history_1"}));
}

TEST_F(AtSicBo, PaysAWinInItsOwnTime) {
    player.place("single_2");
    drawWith("2 3 4");
    secondsUntil([&] { return marked("single_1"); });
    const tables::BetArea& area = *player.areas().find("single_2");
    const double heard = secondsOf("win_sound") + secondsOf("player_wins");
    EXPECT_NEAR(secondsUntil([&] { return area.winChips(); }), 1.4 + heard + 0.3 + 1.2, 0.04);
    EXPECT_NEAR(secondsUntil([&] { return area.winAmount()->visible(); }), 1.2, 0.04);
    EXPECT_EQ(area.winAmount()->y(), 498.75);
    EXPECT_NEAR(secondsUntil([&] { return !area.winAmount()->visible(); }), 2.7, 0.04);
    // The dot in `60.` matters: as integers 20 / 60 would be 0. The sum is about 2.53 seconds.
    EXPECT_NEAR(secondsUntil([&] { return player.shown() == player.balance(); }), 1.2 + 1 + 20 / 60., 0.04);
    EXPECT_NEAR(secondsUntil([&] { return player.layer(Layer::veil).visible(); }), 0.2, 0.04);
}

TEST_F(AtSicBo, GoesOnAfterAnUnknownFaceAndShowsAnItemOnTop) {
    player.place("bigsmall_s");
    drawWith("1 2 4", [](Json& reply) {
        // A die has no 9, so the round has to get by with a face that it can't show.
        reply["game"]["result"]["winsicbo"][0] = 9;
        reply["jackpot"] = {{"awards", 20}, {"amount", 3}};
    });
    EXPECT_TRUE(opensAgain());
    EXPECT_EQ(player.shown(), player.balance());
    auto* prize = world.find<jackpotprizeAnimation>();
    ASSERT_TRUE(prize);
    EXPECT_FALSE(player.tryToPress(ButtonAct::rebet));
    player.close(*prize);
}

TEST_F(AtSicBo, TakesTheFirstChipWhenTheUsualOneIsNotOffered) {
    // The usual stake comes with the reply on entering, so the player has to leave and enter again
    // to get the changed one.
    backToLobby();
    world.run(1);
    world.server.follow({.action = "initsicbo", .edit = [](Json& reply) { reply["game"]["dfstake"] = 123; }});
    player.enter();
    player.startPlaying();
    player.place("single_1");
    EXPECT_EQ(player.balance() - player.shown(), 100);
}

TEST(DiceTables, ShowTheStakeInTheGamesOwnPlace) {
    const struct {
        const char *table, *area;
        Spot corner;  // a corner of the box in which the stake is written, beside a single chip
    } cases[] = {
        {sicBo, "two_dice_12", {12.5, 450}},       {sicBo, "single_1", {19.5, 447.5}},
        {fishPrawnCrab, "single_6", {756.5, 520}}, {gongJiBao, "single_1", {383.5, 238}},
        {gongJiBao, "double_4", {384.5, 470.5}},   {sedie, "odd_number", {411, 505.5}},
    };
    for (const auto& c : cases) {
        Stage stage;
        const std::vector<Money> stakes{100};
        tables::BetArea& area = *stage.root().make<tables::BetAreas>(*tables::find(c.table), stakes).find(c.area);
        area.showPlacedChips(100);
        // stakeAt() is the middle of a box of 140 by 35, so half of each is taken off to reach the
        // corner. For "single_1" of sic bo, 89.5 and 465 give 19.5 and 447.5.
        EXPECT_EQ(area.stakeAt().x - 70, c.corner.x) << c.table << " " << c.area;
        EXPECT_EQ(area.stakeAt().y - 17.5, c.corner.y) << c.table << " " << c.area;
    }
}

TEST_F(AtSicBo, ClosesItsTrayForTheRound) {
    player.tapAt({948, 150});
    world.run(1.5);
    EXPECT_EQ(history().x(), 249);
    player.place("single_2");
    player.draw();
    world.run(1);
    EXPECT_EQ(history().x(), 936);
    // No outcome is set for this draw, so the wait accepts several fields. No throw can be both
    // triples, so at least one of them has lost.
    secondsUntil([&] { return marked("single_2") || marked("triple_1") || marked("triple_2"); });
    player.tapAt({948, 150});
    EXPECT_EQ(history().x(), 936);
}

TEST_F(AtFishPrawnCrab, MovesItsTrayOnlyByTheButton) {
    // The button opens, shuts and opens the tray again, at 26, 1000 and 26. It is left open for
    // the tap below.
    for (const auto& [seconds, x] : {std::pair{2., 26}, {1.5, 1000}, {2., 26}}) {
        EXPECT_TRUE(world.tapPicture("history_btn"));
        world.run(seconds);
        EXPECT_EQ(history().x(), x);
    }
    player.tapAt({100, 200});
    world.run(1);
    EXPECT_EQ(history().x(), 26);
    EXPECT_EQ(player.shown(), player.balance()) << "it covers the bets beneath it";
}

TEST_F(AtGongJiBao, KeepsBothBetsOfACrossingThroughModesAndRounds) {
    const auto stakeOn = [&](const char* area) { return !player.areas().find(area)->bet.empty(); };
    // Two bets cross at this point, and the mode chosen with the arrows decides which of them
    // takes the chip.
    player.tapAt({550, 316});
    EXPECT_TRUE(stakeOn("two_dice_15") && !stakeOn("two_dice_24"));
    world.tapPicture("right_2");
    player.tapAt({550, 316});
    EXPECT_TRUE(stakeOn("two_dice_24"));

    drawWith("2 4 6");
    world.run(1);
    EXPECT_TRUE(above(Layer::show, Layer::veil) && above(Layer::veil, Layer::history));
    EXPECT_TRUE(above(Layer::header, Layer::veil));
    secondsUntil([&] { return marked("single_1"); });
    EXPECT_TRUE(above(Layer::history, Layer::show));
    world.tapPicture("left_2");
    ASSERT_TRUE(opensAgain());

    player.press(ButtonAct::rebet);
    player.tapAt({550, 316});
    EXPECT_TRUE(stakeOn("two_dice_24"));
    world.server.follow(
        {.action = draw, .edit = [](Json& reply) {
             // Each bet got one chip of 500 in the first round, and REBET brings both back. The
             // tap after it adds 500 to "two_dice_15", since "left_2" had switched the mode back
             // during the round. That makes 1'000 and 500.
             EXPECT_EQ(reply["game"]["betstakes"], (Json{{"two_dice_15", 1'000}, {"two_dice_24", 500}}));
         }});
    player.draw();
    EXPECT_TRUE(opensAgain());
}

TEST_F(AtSedie, LetsChipsFlyAboveTheBowl) {
    player.place("all_red");
    drawWith("lose");
    secondsUntil([&] { return marked("all_red"); });
    EXPECT_FALSE(player.layer(Layer::veil).visible());
    // The fields, with their chips, rise above the bowl only while chips are moving, and sink
    // beneath it again 1.7 seconds later.
    EXPECT_NEAR(secondsUntil([&] { return above(Layer::areas, Layer::show); }), 2.0, 0.04);
    EXPECT_NEAR(secondsUntil([&] { return above(Layer::show, Layer::areas); }), 1.7, 0.04);
}

TEST_F(AtSedie, KeepsTheCoinsInSightWhileTheBetsAreSettled) {
    player.place("all_red");
    drawWith("lose");
    secondsUntil([&] { return marked("all_red"); });
    const Node& coins = *player.layer(Layer::show).children().front()->children().front()->children().back();
    const Rect seen = coins.bounds(stage.root());
    // The coins are reached by their place in the tree, so the count of four also confirms that
    // the right node was found.
    EXPECT_EQ(coins.children().size(), 4u);
    EXPECT_GE(seen.y, tables::belowHeader.y);
    EXPECT_LE(seen.y + seen.height, player.areas().find("even_number")->bounds(stage.root()).y);
}

TEST_F(AtBelangkai, BlinksUntilTheLostChipsLeaveAndOpensAtOnce) {
    const auto framed = [&] { return !player.picturesIn(history(), {"latest_history"}).empty(); };
    player.place("face_1");
    drawWith("2");
    secondsUntil([&] { return marked("face_2"); });
    EXPECT_NEAR(secondsUntil(framed), 1.0, 0.04);
    EXPECT_NEAR(secondsUntil([&] { return !marked("face_2"); }), 1.0, 0.04);
    // From the first mark until betting opens it takes 1.0 + 1.0 + 2.9 = 4.9 seconds.
    EXPECT_NEAR(secondsUntil([&] { return player.betting(); }), 2.9, 0.04);
    EXPECT_FALSE(framed());
    EXPECT_EQ(player.picturesIn(history(), tables::ids("history_", 1, 4)).size(), 7u);
}

}  // namespace
