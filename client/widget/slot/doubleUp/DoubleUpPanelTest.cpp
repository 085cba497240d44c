// Tests of what the panels for doubling a win have in common.
#include "client/testing/SlotForTest.h"

namespace {

class DoubleUpPanelTest : public SlotForTest {};

// Plays one right guess in a game of each kind, and looks at the buttons during the waits: one
// that takes touches must have its normal colours, and one that doesn't must be grey.
TEST_F(DoubleUpPanelTest, ItsButtonsAreLitExactlyWhileTheyAreHeard) {
    const struct {
        const char *guess, *game;
    } cases[] = {{"the colour or suit of a card", "slot_velmoriad"},
                 {"the side of a coin", "slot_palvorin"},
                 {"whether the next card is higher", "slot_rasventh"},
                 {"nothing: the player stops rolling icons", "slot_tavrenic"}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.guess);
        open(c.game);
        play(draw(balance, spin(200)));
        playToIdle();
        // One reply serves the four games, since it has the fields that their different panels
        // read.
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
                // `misleads` stays true once set, so a mismatch at a single look fails the test,
                // even if the button is right again later.
                misleads = misleads || (button->tone() == Tone{}) != button->touchable();
                if (stage.reachable(*button)) heard = button;
            }
            return heard != nullptr;
        };
        ASSERT_TRUE(until(look, 10));
        EXPECT_TRUE(tap(*heard));
        EXPECT_FALSE(look());
        // `look` comes first in the condition, so that the colours are checked throughout the
        // verdict and not just at its end.
        EXPECT_TRUE(until([&] { return look() && stage.reachable(panel->takeButton()); }, 10));
        EXPECT_FALSE(misleads);
    }
}

// He would stake his win only where the open card is easy to beat.
TEST_F(DoubleUpPanelTest, TakesNoWinBackFromAPlayerWhoHasSeenTheCardToBeat) {
    for (const char* game : {"slot_lissoma", "slot_rasventh"}) {
        SCOPED_TRACE(game);
        open(game);
        play(draw(balance, spin(200)));
        playToIdle();
        DoubleUpPanel* panel = stakeWin(200, {{"initial", {"7H"}}, {"card", "7H"}});
        // Waiting for a live choice matters: before that the take button could be out of reach
        // simply because nothing is enabled yet. Leaving the game must be barred as well.
        ASSERT_TRUE(panel && until([&] { return stage.reachable(panel->choice()); }, 3));
        EXPECT_FALSE(stage.reachable(panel->takeButton()) || header->canLeave());
    }
}

}  // namespace
