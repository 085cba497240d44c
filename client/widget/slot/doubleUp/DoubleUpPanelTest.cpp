// Tests of what the panels for doubling a win have in common.
#include "client/testing/SlotForTest.h"

namespace {

class DoubleUpPanelTest : public SlotForTest {};

TEST_F(DoubleUpPanelTest, ItsButtonsAreLitExactlyWhileTheyAreHeard) {
    const struct {
        const char *guess, *game;
        int taps = 1;
    } cases[] = {{"the colour or suit of a card", "slot_velmoriad"},
                 {"the side of a coin", "slot_palvorin"},
                 {"whether the next card is higher", "slot_rasventh"},
                 {"nothing: the player starts and stops rolling icons", "slot_tavrenic", 2}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.guess);
        open(c.game);
        play(draw(balance, spin(200)));
        playToIdle();
        const Json cards = Json::array({"2H"}),
                   result{{"winamt", 400}, {"card", "2H"}, {"value", "T"}, {"fight_card", cards}, {"multiplier", 2}};
        server.answer("playbonus", {{"game", {{"matchid", "1"}, {"bonusid", "2"}, {"result", result}}}});
        DoubleUpPanel* panel = stakeWin(200, {{"card", "7H"}});
        ASSERT_TRUE(panel);

        PictureButton* heard = nullptr;
        bool misleads = false;
        const auto look = [&] {
            heard = nullptr;
            for (PictureButton* button : buttonsIn(*panel)) {
                misleads = misleads || (button->tone() == Tone{}) != button->touchable();
                if (stage.reachable(*button)) heard = button;
            }
            return heard != nullptr;
        };
        for (int i = 0; i < c.taps; ++i) {
            ASSERT_TRUE(until(look, 10));
            EXPECT_TRUE(tap(*heard));
            EXPECT_FALSE(look());
        }
        EXPECT_TRUE(until([&] { return look() && stage.reachable(panel->takeButton()); }, 10));
        EXPECT_FALSE(misleads);
    }
}

// He has tapped GAMBLE by mistake.
TEST_F(DoubleUpPanelTest, LetsThePlayerTakeHisWinInsteadOfGuessing) {
    for (const char* game :
         {"slot_velmoriad", "slot_palvorin", "slot_rasventh", "slot_brennark", "slot_quillomar2", "slot_tavrenic"}) {
        SCOPED_TRACE(game);
        open(game);
        play(draw(balance, spin(200)));
        playToIdle();
        DoubleUpPanel* panel = stakeWin(200, {{"initial", {"7H"}}, {"card", "7H"}});
        ASSERT_TRUE(panel && until([&] { return stage.reachable(panel->takeButton()); }, 3));
        EXPECT_EQ(header->getCredit(), balance - 200);
        server.answer("collectmatch", {{"user", {{"pointa", balance}}}});
        EXPECT_TRUE(tap(panel->takeButton()));
        EXPECT_LT(playToIdle(), 1);
        EXPECT_EQ(header->getCredit(), balance);
        EXPECT_FALSE(firstIn<DoubleUpPanel>(*screen));
    }
    EXPECT_TRUE(server.requests("playbonus").empty());
}

// He would stake his win only where the dealer's card is low.
TEST_F(DoubleUpPanelTest, TakesNoWinBackFromAPlayerWhoHasSeenTheDealersCard) {
    open("slot_lissoma");
    play(draw(balance, spin(200)));
    playToIdle();
    DoubleUpPanel* panel = stakeWin(200, {{"initial", {"7H"}}});
    ASSERT_TRUE(panel && until([&] { return stage.reachable(panel->choice()); }, 3));
    EXPECT_FALSE(stage.reachable(panel->takeButton()));
}

}  // namespace
