// Tests of the panels for doubling a win on which the player guesses a side.
#include "client/global.h"
#include "client/testing/SlotForTest.h"

namespace {

// Opens a panel by staking a win of 200 and prepares the server's replies, so that a test decides
// how each guess ends.
class SideGuessTest : public SlotForTest {
protected:
    void openPanel(std::string_view game) {
        open(game);
        play(draw(balance, spin(200)));
        playToIdle();
        panel = stakeWin(200);
    }

    bool guess(int choice, Money held, const char* winner) {
        const Json game{{"matchid", "1"}, {"bonusid", "2"}, {"result", {{"winamt", held}, {"value", winner}}}};
        // The reply has to be prepared before the tap, since a tap that finds none is refused.
        server.answer("playbonus", {{"game", game}});
        return tap(panel->choice(choice));
    }
    std::vector<std::string> amounts() { return textsIn(*panel); }  // returns the shown stake and win

    DoubleUpPanel* panel = nullptr;
};

TEST_F(SideGuessTest, ShowsTheStakeUntilTheOutcomeIsSeen) {
    const auto shown = [](Money staked, Money won) { return std::vector{shownMoney(staked), shownMoney(won)}; };
    const struct {
        const char *game, *side;  // `side`: the name of the second choice
        Money won;
        double hidden, lost;  // seconds
    } cases[] = {{"slot_brennark", "T", 1'600, 2, 5}, {"slot_quillomar2", "R", 400, 0.4, 3}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.game);
        openPanel(c.game);
        EXPECT_EQ(amounts(), shown(200, 0));
        ASSERT_TRUE(guess(1, c.won, c.side));
        EXPECT_EQ(server.requests("playbonus").back().at("response"), c.side);
        EXPECT_FALSE(stage.reachable(panel->choice(0)) || stage.reachable(panel->takeButton()));
        // In slot_brennark the fight takes 1 second, and after the winner's move another second
        // passes before the amounts change, so after 2 seconds the old ones must still be there.
        stage.runFor(c.hidden);
        EXPECT_EQ(amounts(), shown(200, 0));
        stage.runFor(6 - c.hidden);
        EXPECT_EQ(amounts(), shown(200, c.won));
        EXPECT_TRUE(stage.reachable(panel->takeButton()));
        // This guess stakes what the first one won, so 1600 moves to the place of the stake at
        // once, before the loss is seen.
        ASSERT_TRUE(guess(0, 0, "P"));
        EXPECT_EQ(amounts(), shown(c.won, 0));
        // The tolerance is wide: a loss in the first game may take from 3.5 to 6.5 seconds.
        EXPECT_NEAR(playToIdle(), c.lost, 1.5);
        EXPECT_EQ(firstIn<DoubleUpPanel>(*screen), nullptr);
    }
}

TEST_F(SideGuessTest, OffersEachSideAgainAfterARefusal) {
    openPanel("slot_brennark");
    tap(panel->choice(2));  // the server refuses, since this test has prepared no reply
    confirm();
    for (int side = 0; side < 3; ++side) EXPECT_TRUE(stage.reachable(panel->choice(side)));
    // No fighter has this side, so the duel ends in a draw, with 400 held.
    ASSERT_TRUE(guess(2, 400, "nobody"));
    stage.runFor(6);
    tap(panel->choice(2));
    confirm();
    // The second refusal must leave the 400 from the draw on show and free to be taken.
    EXPECT_TRUE(stage.reachable(panel->takeButton()));
    EXPECT_EQ(amounts().back(), shownMoney(400));
}

}  // namespace
