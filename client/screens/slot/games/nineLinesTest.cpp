#include "client/assets.h"
#include "client/global.h"
#include "client/testing/SlotForTest.h"
#include "client/widget/slot/reels/ClipReel.h"

#include <algorithm>

namespace {

class NineLinesTest : public SlotForTest {
protected:
    static constexpr Money afterBet = balance - 9 * 10;

    int turningInPlace() {
        return int(std::ranges::count_if(field().reels.children(), [](const auto& child) {
            return dynamic_cast<ClipReel*>(child.get()) && firstIn<Clip>(*child)->visible();
        }));
    }

    void openToss(Money bank, const char* game = "slot_palvorin") {
        open(game);
        play(draw(afterBet + bank, spin(bank)));
        playToIdle();
        panel = stakeWin(bank);
    }
    void toss(int choice, Money bank, const Json& side) {
        const Json result{{"winamt", bank}, {"value", side}};
        server.answer(
            "playbonus",
            {{"game", {{"matchid", "1"}, {"bonusid", "2"}, {"result", result}, {"lastresult", Json::array({side})}}}});
        EXPECT_TRUE(tap(panel->choice(choice)));
    }
    void expectAmounts(Money total, Money next, Money before) {
        auto texts = textsIn(*panel);
        std::erase_if(texts, [](const std::string& text) { return text.empty() || !std::isdigit(text[0]); });
        EXPECT_EQ(texts, (std::vector{shownMoney(total), shownMoney(next), shownMoney(before)}));
    }

    DoubleUpPanel* panel = nullptr;
};

TEST_F(NineLinesTest, EnableTheControlsAfterTheirOwnTimes) {
    const struct {
        const char* game;
        Money win;
        double seconds;
    } cases[] = {{"slot_fravoskel", 0, 2.2},
                 {"slot_fravoskel", 50, 2.9},
                 {"slot_jorrelin2", 50, 3.2},
                 {"slot_palvorin", 0, 4.5},
                 {"slot_palvorin", 50, 5.55}};
    for (const auto& c : cases) {
        open(c.game);
        play(draw(afterBet + c.win, spin(c.win)));
        EXPECT_NEAR(playToIdle(), c.seconds, 0.06) << c.game << " " << c.win;
    }
}

TEST_F(NineLinesTest, GiveAwayAJackpotOnlyWhenTheReelsHaveLanded) {
    open("slot_palvorin");
    for (const Money win : {0, 50}) {  // the win itself is added only by the next spin
        play(draw(afterBet + win + 300, spin(win), cashAward, 300));
        EXPECT_EQ(header->getCredit(), afterBet);
        playToIdle();
        EXPECT_EQ(header->getCredit(), afterBet + 300);
    }
}

TEST_F(NineLinesTest, ClipReelsShowTheirResultWhenTheyLandOrStopIsTapped) {
    open("slot_fravoskel");
    const Window before = field().reels.window();
    const Json drawn = spin(50);
    Window after;
    for (const auto& [column, codes] : drawn["reels"].items()) after.push_back({codes[1], codes[2], codes[3]});

    play(draw(afterBet + 50, drawn));
    EXPECT_EQ(turningInPlace(), 5);
    stage.runFor(1.2);
    EXPECT_EQ(turningInPlace(), 2);
    EXPECT_EQ(field().reels.window(), (Window{after[0], after[1], after[2], before[3], before[4]}));
    tap(slots::Role::spin);
    EXPECT_EQ(turningInPlace(), 0);
    EXPECT_EQ(field().reels.window(), after);
    EXPECT_NEAR(playToIdle(), 0.5 + 0.7, 0.06);

    play({{"status", "error"}});
    EXPECT_EQ(turningInPlace(), 0);
    EXPECT_EQ(field().reels.window(), after) << "a failed draw leaves what was there";
}

TEST_F(NineLinesTest, ShowTheWinThatBringsFreeGamesAtOnceOrCountIt) {
    for (const auto& [game, atOnce] : {std::pair{"slot_fravoskel", 300}, {"slot_fennoric", 0}}) {
        SCOPED_TRACE(game);
        open(game);
        play(draw(afterBet + 340, spin(300, 2, {spin(40), spin(0)})));
        ASSERT_TRUE(until([&] { return firstIn<FreeView>(*screen); }));
        const FreeView& counter = *firstIn<FreeView>(*screen);
        EXPECT_EQ(bar->shownWin(), shownMoney(atOnce));
        EXPECT_EQ(counter.scaleX(), 1);
        until([&] { return field().round.played == 2; });
        stage.runFor(0.5);
        EXPECT_EQ(bar->shownWin(), shownMoney(340));
        EXPECT_EQ(counter.scaleX(), 0.5);
        EXPECT_EQ(counter.y(), 150);
        playToIdle();
        EXPECT_EQ(header->getCredit(), afterBet + 340);
    }
}

TEST_F(NineLinesTest, TheTossChangesItsAmountsWhenTheCoinLands) {
    openToss(100);
    expectAmounts(100, 200, 0);
    toss(1, 200, "H");
    EXPECT_EQ(server.requests("playbonus").at(0).at("response"), "H");
    stage.runFor(0.9);
    expectAmounts(100, 200, 0);
    stage.runFor(0.2);
    expectAmounts(200, 800, 100);
    EXPECT_FALSE(stage.reachable(panel->takeButton()));
    stage.runFor(2);
    toss(0, 800, 7);  // the coin's side can't be read, and only the amount shows the result
    stage.runFor(3.1);
    expectAmounts(800, 4800, 200);
    toss(0, 0, "H");
    stage.runFor(1.1);
    expectAmounts(0, 0, 0);
    EXPECT_NEAR(playToIdle(), 1.9, 0.1);
    EXPECT_EQ(header->getCredit(), afterBet);
}

TEST_F(NineLinesTest, TheLastTossKeepsShowingTheAmountBefore) {
    const auto climb = [this](const char* game) {
        openToss(100, game);
        for (Money bank = 200; bank <= 6400; bank *= 2) {
            toss(0, bank, "T");
            if (bank < 6400) stage.runFor(3.1);
        }
        stage.runFor(1.1);
    };
    climb("slot_palvorin");
    expectAmounts(6400, 0, 0);
    for (const char* game : {"slot_fennoric", "slot_helvarine"}) {
        SCOPED_TRACE(game);
        climb(game);
        const auto texts = textsIn(*panel);
        EXPECT_EQ(std::ranges::count(texts, shownMoney(3200)), 1);
        EXPECT_EQ(std::ranges::count(texts, shownMoney(0)), 0);
    }
}

}  // namespace
