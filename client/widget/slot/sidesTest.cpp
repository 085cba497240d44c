/*
 * Plays the gamble of one slot against prepared server replies. The fixture spins, opens the panel
 * with 200 staked and keeps a pointer to it; `guess` then prepares the reply to a choice and taps
 * it. The tests compare the two amounts on the panel and the buttons within reach as time runs on.
 */
#include "client/widget/slot/slot_brennark_gamble.h"

#include "client/global.h"
#include "client/testing/SlotForTest.h"

namespace {

class DuelTest : public SlotForTest {
protected:
    DuelTest() {
        open("slot_brennark");
        play(draw(balance, spin(200)));
        secondsToIdle();
        server.answer("initbonus", {{"game", {{"id", "game"}, {"matchid", "1"}, {"bonusid", "1"}, {"bettotal", 200}}}});
        tap(bar->gamble());
        panel = firstIn<DoubleUpPanel>(*screen);
    }

    // The reply has to be prepared before the tap that asks for it. `held` is what the player has
    // after the round, 0 if it is lost.
    bool guess(int choice, Money held, const char* winner) {
        const Json game{{"matchid", "1"}, {"bonusid", "2"}, {"result", {{"winamt", held}, {"value", winner}}}};
        server.answer("playbonus", {{"game", game}});
        return tap(panel->choice(choice));
    }
    std::vector<std::string> amounts() { return textsIn(*panel); }  // staked, won

    // Valid while the gamble is open: after a lost round the screen no longer contains the panel.
    DoubleUpPanel* panel = nullptr;
};

TEST_F(DuelTest, ShowsWhatIsStakedUntilTheFightIsOver) {
    const auto shown = [](Money staked, Money won) { return std::vector{shownMoney(staked), shownMoney(won)}; };
    EXPECT_EQ(amounts(), shown(200, 0));
    ASSERT_TRUE(guess(1, 1'600, "T"));
    EXPECT_EQ(server.requests("playbonus").at(0).at("response"), "T");
    EXPECT_FALSE(stage.reachable(panel->choice(0)) || stage.reachable(panel->take()));
    // Two seconds after the tap the win must still be hidden; after six it must show.
    stage.runFor(2);
    EXPECT_EQ(amounts(), shown(200, 0));
    stage.runFor(4);
    EXPECT_EQ(amounts(), shown(200, 1'600));
    EXPECT_TRUE(stage.reachable(panel->take()));
    ASSERT_TRUE(guess(0, 0, "P"));
    // The 1,600 just won is now the stake.
    EXPECT_EQ(amounts(), shown(1'600, 0));
    EXPECT_NEAR(secondsToIdle(), 5, 1.5);
    EXPECT_EQ(firstIn<DoubleUpPanel>(*screen), nullptr);
}

TEST_F(DuelTest, OffersAllSidesAgainAfterARefusal) {
    tap(panel->choice(2));  // refused: nothing was prepared
    confirm();
    for (int side = 0; side < 3; ++side) EXPECT_TRUE(stage.reachable(panel->choice(side)));
    // The side that was refused is chosen again, this time with a reply prepared.
    ASSERT_TRUE(guess(2, 400, "nobody"));
    stage.runFor(6);
    EXPECT_TRUE(stage.reachable(panel->take()));
}

}  // namespace
