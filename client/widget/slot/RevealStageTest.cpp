#include "client/widget/slot/RevealStage.h"

#include "client/global.h"
#include "client/testing/SlotForTest.h"
#include "client/widget/slot/FreeCounter.h"
#include "client/widget/slot/TotalWin.h"
#include "records/slots/games/slot_cassiven.h"

#include <set>

namespace {

class RevealStageTest : public SlotForTest {
protected:
    using Words = std::vector<std::string>;

    static Json bonus(Json spin, const Words& list, Json amount = 0, int multiplier = 0) {
        return with(
            std::move(spin),
            {{"bonus", 1}, {"bonusamt", amount}, {"bonusdata", {{"display_pick", list}, {"multiplier", multiplier}}}});
    }

    RevealStage* reached() {
        return until([&] { return firstIn<RevealStage>(*screen); }, 60) ? firstIn<RevealStage>(*screen) : nullptr;
    }

    // Taps covers until the result is shown. Returns the number of taps.
    int pickAll(RevealStage& shown) {
        const auto covers = buttonsIn(shown);
        int picks = 0;
        until(
            [&] {
                for (auto cover = covers.rbegin(); cover != covers.rend(); ++cover)
                    if (stage.tap(**cover)) return ++picks, stage.runTicks(2), false;
                return buttonsIn(shown).size() > covers.size();
            },
            30);
        return picks;
    }
};

TEST_F(RevealStageTest, RevealsTheServersListWhateverIsPicked) {
    struct {
        const char* name;
        Words list;
        int picks;
        // All texts on the stage, in this order: how many games and which multiplier were won so far, prizes that have
        // no picture, and the result.
        Words texts;
    } const cases[] = {
        {"the first two count", {"freespin_3", "betx_2", "freespin_7", "betx_1", "betx_3"}, 2, {"11", "x4", "11", "4"}},
        {"a prize of another kind doesn't count",
         {"gold_3", "freespin_2", "betx_1", "betx_1", "betx_1"},
         2,
         {"10", "x2", "10", "2"}},
        {"a value without a picture is written", {"freespin_40", "freespin_2"}, 2, {"50", "x2", "40", "50", "2"}},
        {"without a list it shows what was won", {}, 1, {"8", "x5", "8", "5"}},
    };
    open("slot_lantrevis");
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        play(draw(balance - 250, bonus(spin(20, 1, {spin(30)}), c.list, 0, 5)));
        RevealStage* pots = reached();
        ASSERT_NE(pots, nullptr);
        EXPECT_FALSE(stage.reachable(*buttonsIn(*pots).back())) << "while the tips are shown";
        EXPECT_EQ(pickAll(*pots), c.picks);
        EXPECT_EQ(textsIn(*pots), c.texts);
        EXPECT_EQ(header->getCredit(), balance - 300);
        playToIdle();
        EXPECT_EQ(header->getCredit(), balance - 250);
        EXPECT_EQ(firstIn<RevealStage>(*screen), nullptr);
    }
}

TEST_F(RevealStageTest, LetsTouchesThroughAnOpenedCoverToAClosedOne) {
    open("slot_cassiven");
    static slots::RevealSpec spec = slots::cassiven::bonusGame;
    spec.covers = slots::coversAt({100, 100}, {{400, 300}, {440, 340}, {700, 300}});
    auto& balls = screen->make<RevealStage>(spec, Picks{{{"win", 1}, {"win", 2}}, 2}, [] {});
    const auto covers = buttonsIn(balls);
    PictureButton &behind = *covers.front(), &before = *covers.back();
    const Point shared{420, playArea.y + 320};
    ASSERT_TRUE(until([&] { return stage.reachable(before); }, 5));
    EXPECT_EQ(stage.controlAt(shared), &before);
    tap(before);
    ASSERT_TRUE(until([&] { return stage.reachable(behind); }, 5));
    EXPECT_EQ(stage.controlAt(shared), &behind);
}

TEST_F(RevealStageTest, DimsTheClosedCoversWhenNoneCanBePickedAnyMore) {
    open("slot_cassiven");
    play(draw(balance, bonus(spin(120), {"win_100", "win_250", "win_50", "win_999"}, Json::array({400}))));
    RevealStage* balls = reached();
    ASSERT_NE(balls, nullptr);
    const auto covers = buttonsIn(*balls);
    const PictureButton& neverPicked = *covers.back();
    for (int pick = 0; pick < 3; ++pick) {
        ASSERT_TRUE(until([&] {
            EXPECT_EQ(neverPicked.tone(), Tone{}) << "it flickers with pick " << pick;
            return stage.reachable(*covers[std::size_t(pick)]);
        }));
        tap(*covers[std::size_t(pick)]);
    }
    stage.runFor(1.2);
    EXPECT_LT(neverPicked.tone().brightness, -0.1);
}

TEST(Picks, ShowNoOtherMoneyThanIsPaid) {
    const slots::RevealSpec spec{.picks = 3, .prizes = {{slots::winsGames}, {slots::winsMoney}}};
    slots::DrawResult result;
    result.prizes = {{"win", 100}, {"freespin", 5}, {"win", 200}, {"win", 900}};
    result.freeSpins = 5;
    for (const Money paid : {300, 455}) {
        result.bonusAmount = paid;
        const Picks shown = picksOf(spec, result);
        ASSERT_EQ(shown.won, spec.picks);
        Money sum = 0;
        for (int pick = 0; pick < shown.won; ++pick) sum += shown.prizes[std::size_t(pick)].value;
        EXPECT_EQ(sum, paid + result.freeSpins);
    }
}

TEST_F(RevealStageTest, CountsTheWinBeforeAStageAndItsAmountAfterIt) {
    open("slot_cassiven");
    server.answer("drawslot", draw(balance + 470,
                                   bonus(spin(120), {"win_100", "win_250", "win_50", "win_999"}, Json::array({400}))));
    tap(slots::Role::automatic);
    RevealStage* balls = reached();
    ASSERT_NE(balls, nullptr);
    EXPECT_EQ(header->getCredit(), balance - 50 + 120);
    EXPECT_EQ(pickAll(*balls), 3);
    EXPECT_EQ(textsIn(*balls).back(), shownMoney(400));
    stage.runFor(1);
    tap(*buttonsIn(*balls).back());
    stage.runTicks(9);
    EXPECT_EQ(bar->shownWin(), shownMoney(balance + 470 - header->getCredit()));
    EXPECT_NEAR(header->getCredit(), balance + 270, 40);
    stage.runFor(5);
    EXPECT_EQ(header->getCredit(), balance + 470);
    EXPECT_EQ(draws(), 1) << "a bonus ends automatic play";
}

// He may think about his next pick for long. The header still mustn't tell him what he will find.
TEST_F(RevealStageTest, ShowsATopUpWhileThePlayerPicks) {
    const auto topUp = [this] {
        global.credit.update({global.credit + 1'000});
        stage.tick();
    };
    open("slot_cassiven");
    play(draw(balance + 470, bonus(spin(120), {"win_100", "win_250", "win_50", "win_999"}, 400)));
    RevealStage* balls = reached();
    ASSERT_NE(balls, nullptr);
    topUp();
    EXPECT_EQ(header->getCredit(), balance - 50 + 120 + 1'000);
    pickAll(*balls);
    stage.runFor(1);
    tap(*buttonsIn(*balls).back());
    stage.runTicks(9);
    topUp();  // while the amount is counted
    EXPECT_EQ(bar->shownWin(), shownMoney(balance + 2'470 - header->getCredit()));
    stage.runTicks(1);
    EXPECT_EQ(bar->shownWin(), shownMoney(balance + 2'470 - header->getCredit()));
    playToIdle();
    EXPECT_EQ(header->getCredit(), balance + 2'470);
}

TEST_F(RevealStageTest, AddsUpWinsAndBonusesInTheWinFieldIfFreeGamesHaveACounter) {
    const Words list{"win_100", "win_100", "win_100"};
    const Json inFree = with(bonus(spin(30, 1), list, 300), {{"bonus_multiplier", 5}});
    struct {
        const char* name;
        Json game;
        Money total;
        std::set<Words> counted;
    } const cases[] = {
        {"free games without a bonus", spin(20, 1, {spin(30)}), 50, {{"1"}, {"0"}}},
        {"a bonus without free games", bonus(spin(20), list, 300), 320, {{"0"}}},
        {"a bonus within free games, in a game with a multiplier",
         spin(20, 1, {inFree, spin(40)}),
         390,
         {{"1"}, {"0"}, {"5"}}},
    };
    open("slot_solvetta");
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        play(draw(balance - 250 + c.total, c.game));
        std::set<Words> counted;
        ASSERT_TRUE(until([&] {
            if (auto* counter = firstIn<FreeCounter>(*screen)) counted.insert(textsIn(*counter));
            if (firstIn<RevealStage>(*screen)) playToIdle(0.05);
            return firstIn<TotalWin>(*screen);
        }));
        EXPECT_EQ(counted, c.counted);
        EXPECT_EQ(bar->shownWin(), shownMoney(c.total));
        EXPECT_EQ(textsIn(*firstIn<TotalWin>(*screen)), Words{shownMoney(c.total)});
        EXPECT_EQ(header->getCredit(), balance - 250);
        EXPECT_NEAR(playToIdle(), 5 + double(c.total) / 10 / ticksPerSecond, 0.1);
        EXPECT_EQ(header->getCredit(), balance - 250 + c.total);
    }
}

}  // namespace
