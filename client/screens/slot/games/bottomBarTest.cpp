// Tests the features of ostrevik, and of the games that are made with `bottomBarSlot`: abrentil, talmerosk, istrevan
// and quenmarel.
#include "client/assets.h"
#include "client/global.h"
#include "client/testing/SlotForTest.h"
#include "client/widget/slot/freeGameContainer.h"
#include "client/widget/slot/games/slot_ostrevik_bonusGames.h"
#include "client/widget/slot/games/slot_quenmarel_CashTrain.h"
#include "client/widget/slot/reels/ReelPick.h"
#include "client/widget/slot/TotalWin.h"

namespace {

class BottomBar : public SlotForTest {
protected:
    using Role = slots::Role;

    // Puts wilds into the top row of the first `columns` columns, on the strips of paid spins or of free games.
    static Json withWilds(Json game, int columns, bool free = false) {
        for (int column = 1; column <= 5; ++column)
            game["reelsdisplay"][std::to_string(column)] = {column > columns ? 0 : free ? 7 : 11};
        return game;
    }
    static Json withPicks(Json game, const Json& picks) {
        return with(game, {{"bonusdata", {{"display_pick", picks}}}});
    }

    template <class Thing>
    Thing* awaited() {
        until([this] { return firstIn<Thing>(*screen); }, 60);
        return firstIn<Thing>(*screen);
    }

    double secondsUntil(const std::function<bool()>& reached) {
        int ticks = 0;
        for (; !reached() && ticks < 60 * ticksPerSecond; ++ticks) stage.tick();
        return double(ticks) / ticksPerSecond;
    }
    void untilResult() {
        until([this] { return screen->phase() != Phase::drawing && screen->phase() != Phase::landing; });
    }

    // Collects all nodes that show the picture of that name.
    static void collect(const Node& node, const std::string& name, std::vector<const Node*>& found) {
        const auto* image = dynamic_cast<const Image*>(&node);
        if (image && image->texture() == assets.gameAssetsManager.texture(name)) found.push_back(&node);
        for (const auto& child : node.children()) collect(*child, name, found);
    }
    std::vector<const Node*> pictures(const std::string& name) {
        std::vector<const Node*> found;
        collect(*screen, name, found);
        return found;
    }
};

TEST_F(BottomBar, AResultWithoutAWonLineStaysOnlyForItsWilds) {
    const struct {
        const char* game;
        Json drawn;
        double seconds;
    } lingerCases[] = {
        {"slot_abrentil", withPicks(withWilds(spin(0), 2), {"freespin_1"}), 3},
        {"slot_abrentil", withWilds(spin(0), 2), 0},
        {"slot_talmerosk", withPicks(withWilds(spin(0), 2), 1), 3},
        {"slot_talmerosk", withPicks(withWilds(spin(0), 2), ""), 0},
        {"slot_quenmarel", withWilds(spin(0), 3), 0.5},
        {"slot_quenmarel", withPicks(withWilds(spin(0), 2), {"win_1"}), 0},
        {"slot_istrevan", with(spin(0), {{"bonus", 1}}), 0},
    };
    for (const auto& [game, drawn, seconds] : lingerCases) {
        SCOPED_TRACE(game + drawn.dump());
        open(game);
        play(draw(balance, drawn));
        untilResult();
        EXPECT_EQ(field().frames.markedCells().size(), seconds == 3 ? 2u : 0u);
        EXPECT_NEAR(playToIdle(), seconds, 0.05);
    }
}

TEST_F(BottomBar, FreeGamesWaitForTheLastPossiblePick) {
    const struct {
        int wilds;
        Json picks;
        int touches;
    } pickCases[] = {{2, {"freespin_1", "freespin_2"}, 2},
                     {1, {"freespin_1", "freespin_2"}, 1},
                     {3, {"freespin_1"}, 1},
                     {0, {"freespin_1"}, 0}};
    for (const auto& [wilds, picks, touches] : pickCases) {
        SCOPED_TRACE(testing::Message() << wilds << " wilds, " << picks);
        open("slot_abrentil");
        play(draw(balance, withPicks(withWilds(spin(40, 1, {spin(0)}), wilds), picks)));
        auto* pick = awaited<ReelPick>();
        ASSERT_TRUE(pick);
        for (int touch = 0; touch < touches; ++touch) {
            stage.runTicks(300);
            EXPECT_FALSE(firstIn<freeGameContainer>(*screen));
            EXPECT_TRUE(tap(*buttonsIn(*pick).back()));
            EXPECT_EQ(pictures(picks[touch]).size(), 1u);
        }
        EXPECT_NEAR(secondsUntil([this] { return firstIn<freeGameContainer>(*screen); }), touches > 0 ? 1.5 : 0.7, 0.1);
        EXPECT_LT(playToIdle(), 20);
        EXPECT_EQ(field().round.played, 1);
    }
}

TEST_F(BottomBar, TheShownTotalIsCountedIntoTheBalance) {
    const struct {
        const char* game;
        int bonus;
        Money bonusAmount, total;  // 0: no panel with the total is shown
    } totalCases[] = {{"slot_abrentil", 0, 0, 0},  {"slot_abrentil", 1, 500, 570},  {"slot_talmerosk", 0, 500, 570},
                      {"slot_quenmarel", 0, 0, 0}, {"slot_quenmarel", 1, 500, 570}, {"slot_istrevan", 0, 0, 70},
                      {"slot_istrevan", 1, 25, 70}};  // the bonus's 25 are a part of the 40 won
    for (const auto& [game, bonus, bonusAmount, total] : totalCases) {
        SCOPED_TRACE(testing::Message() << game << ", bonus " << bonus);
        open(game);
        play(draw(77'777, with(spin(40, 1, {spin(30)}), {{"bonus", bonus}, {"bonusamt", bonusAmount}})));
        const Money before = header->getCredit();
        bool boxed = false, shown = false;
        Money counted = before;
        for (int tick = 0; tick < 60 * ticksPerSecond && screen->phase() != Phase::idle; ++tick) {
            playToIdle(0.01);
            if (header->getCredit() != 77'777) counted = header->getCredit();
            auto* box = firstIn<TotalWin>(*screen);
            boxed = boxed || box;
            shown = shown || (box && std::ranges::count(textsIn(*box), shownMoney(total)) > 0);
        }
        EXPECT_EQ(boxed, total > 0);
        EXPECT_EQ(shown, total > 0);
        EXPECT_NEAR(double(counted - before), double(total > 0 ? total : 70), 10) << "but for the last step";
        EXPECT_EQ(header->getCredit(), 77'777);
    }
}

TEST_F(BottomBar, TheBoxNamesTheWinThatBringsFreeGamesUntilTheyStart) {
    open("slot_talmerosk");
    play(draw(balance, spin(400, 1, {spin(0)})));
    ASSERT_TRUE(awaited<freeGameContainer>());
    const auto& box = *firstIn<PayLineBox>(*screen);
    stage.runTicks(45);
    EXPECT_TRUE(box.visible());
    ASSERT_TRUE(until([this] { return field().round.played == 1; }));
    EXPECT_FALSE(box.visible());
}

TEST_F(BottomBar, OnlyWonTugsGrowABadge) {
    for (const auto& [multiplier, badges] : {std::pair{3, 2u}, {0, 0u}, {77, 0u}}) {
        SCOPED_TRACE(multiplier);
        open("slot_talmerosk");
        Json game = with(withWilds(spin(30), 1, true), {{"bonusdata", {{"multiplier", multiplier}}}});
        // The last of these space tugs hasn't won.
        for (const char* column : {"2", "3", "5"}) game["reelsdisplay"][column] = {13};
        play(draw(balance, spin(40, 1, {game})));
        until([this] { return field().round.showsFollowUp(); });
        stage.runTicks(30);
        const auto shown = pictures("X3");
        ASSERT_EQ(shown.size(), badges);
        for (const Node* badge : shown) EXPECT_NEAR(badge->parent()->scaleX(), 0.55, 0.03);
    }
}

TEST_F(BottomBar, IstrevanCountsTheLinesBeforeItsBonusGameAndTheRestAfterIt) {
    open("slot_istrevan");
    play(draw(balance - 250 + 800, with(spin(800), {{"bonus", 1}, {"bonusamt", 500}})));
    untilResult();
    EXPECT_EQ(bar->shownWin(), shownMoney(300));
    until([this] { return header->getCredit() == balance - 250 + 300; }, 5);
    EXPECT_NEAR(secondsUntil([this] { return firstIn<RevealStage>(*screen); }), 2, 0.05);
    EXPECT_LT(playToIdle(), 20);
    EXPECT_EQ(header->getCredit(), balance - 250 + 800);
}

TEST_F(BottomBar, TheTrainLeavesEachKnownPrizeOnItsCell) {
    using Cells = std::vector<slots::Cell>;
    const Json coin = "win_1";
    const struct {
        const char* name;
        Json picks;
        Cells cells;
        int rows;
    } trainCases[] = {
        {"the sixth prize lies at the right",
         {coin, coin, coin, coin, coin, coin},
         {{1, 1}, {2, 1}, {3, 1}, {4, 1}, {5, 1}, {5, 2}},
         2},
        {"an empty name ends its row", {coin, "", coin, coin, coin, coin}, {{1, 1}, {5, 2}}, 2},
        {"an unknown prize leaves its cell free", {"nothing_7", coin}, {{2, 1}}, 1},
        {"without prizes the train crosses once", Json::array(), {}, 1},
        {"there is no fourth row", Json(std::vector<std::string>(17, "nothing")), {}, 3},
    };
    for (const auto& c : trainCases) {
        SCOPED_TRACE(c.name);
        open("slot_quenmarel");
        play(draw(balance, withPicks(spin(40, 1, {spin(0)}), c.picks)));
        ASSERT_TRUE(awaited<slot_quenmarel_CashTrain>());
        Cells cellsWithPrize;
        const double seconds = secondsUntil([&] {
            if (firstIn<freeGameContainer>(*screen)) return true;
            cellsWithPrize.clear();
            for (const Node* prize : pictures(coin))
                cellsWithPrize.push_back({int(prize->x() - 160) / 130 + 1, int(prize->y() - 190) / 120 + 1});
            return false;
        });
        EXPECT_EQ(cellsWithPrize, c.cells);
        EXPECT_NEAR(seconds, c.rows * 1400 / 180., 0.1);
    }
}

TEST_F(BottomBar, OstrevikOpensABoxForEachPrizeAndCountsTheServersAmount) {
    const struct { int picks, amounts, opened; } boxCases[] = {{2, 3, 2}, {3, 2, 2}, {0, 3, 0}, {9, 9, 7}};
    for (const auto& [picks, amounts, opened] : boxCases) {
        SCOPED_TRACE(testing::Message() << picks << " picks of " << amounts);
        open("slot_ostrevik");
        const Json data{{"number_of_pick", picks}, {"display_pick", std::vector(std::size_t(amounts), 111)}};
        play(draw(balance - 90 + 40 + 900,
                  with(spin(40), {{"bonus", "pick_box"}, {"bonusamt", 900}, {"bonusdata", data}})));
        auto* boxes = awaited<slot_ostrevik_pickboxGame>();
        ASSERT_TRUE(boxes);
        EXPECT_EQ(header->getCredit(), balance - 90 + 40);
        until([&] { return playToIdle(0.01), std::ranges::count(textsIn(*boxes), shownMoney(900)) > 0; }, 40);
        EXPECT_EQ(std::ranges::count(textsIn(*boxes), shownMoney(111)), opened);
        until([&] { return textsIn(*boxes).back() == shownMoney(0); }, 10);
        EXPECT_EQ(header->getCredit(), balance - 90 + 40 + 900);
        EXPECT_NEAR(playToIdle(), 2, 0.05);
        EXPECT_EQ(header->getCredit(), balance - 90 + 40 + 900);
    }
}

TEST_F(BottomBar, MaxBetSendsTheLastStakeOnAllLines) {
    open("slot_ostrevik");
    tap(Role::linePlus);
    tap(Role::betMax);
    play(draw(balance, spin(0)));
    const Json sent = server.requests("drawslot").back();
    EXPECT_EQ(numberOf(sent.at("betline")), 9);
    EXPECT_EQ(numberOf(sent.at("bettotal")), 450);
    EXPECT_FALSE(live(Role::betMax));
}

}  // namespace
