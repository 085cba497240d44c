/*
 * Plays the guessing panel against a prepared server, with a record that allows two right guesses.
 * The fixture spins, wins 200 and stakes it; `guess` then sets the server's reply and taps a
 * choice. The tests move the stage's time forward and check what is shown, which requests were
 * sent and which buttons can be reached.
 */
#include "client/assets.h"
#include "client/global.h"
#include "client/testing/SlotForTest.h"

#include <algorithm>

namespace {

// A game in which the player guesses red or black, at most twice.
const slots::SlotSpec& twoGuesses() {
    // The record is static because the panel refers to it for as long as it exists. The changes
    // are made to copies, so the records of the real games stay as they are.
    static const auto spec = copyWith(*slots::find("slot_velmoriad"), [](slots::SlotSpec& s) {
        s.doubleUp.panel = copyWith(slots::colourOnly(), [](slots::GuessPanelSpec& t) {
            t.mostWins = 2;
            t.amountsChangeWithCard = true;
            t.glowSteps = 2;
        });
    });
    return spec;
}

class GuessPanelTest : public SlotForTest {
protected:
    GuessPanelTest() {
        open(twoGuesses());
        play(draw(balance, spin(200)));
        playToIdle();
        panel = stakeWin(200);
    }

    void guess(int choice, Money held, const char* card) {
        // The list has seven past cards, one more than the record's history shows, so that a test
        // can see it being cut.
        const Json last{card, "2S", "3S", "4S", "5S", "6S", "7S"}, result{{"winamt", held}, {"card", card}};
        // The reply has no `matchid` and `bonusid`, so those of `initbonus` remain valid.
        server.answer("playbonus", {{"game", {{"result", result}, {"lastresult", last}}}});
        EXPECT_TRUE(tap(panel->choice(choice)));
    }
    bool says(Money amount) const { return std::ranges::count(textsIn(*panel), shownMoney(amount)) > 0; }
    // Searches the whole tree below the node and compares textures. It doesn't look at visibility,
    // so a hidden picture counts as shown.
    static bool shows(Node& node, const char* picture) {
        const auto* image = dynamic_cast<Image*>(&node);
        return (image && image->texture() == assets.gameAssetsManager.texture(picture)) ||
               std::ranges::any_of(node.children(), [&](const auto& child) { return shows(*child, picture); });
    }

    DoubleUpPanel* panel = nullptr;
};

TEST_F(GuessPanelTest, ShowsTheCardTheHistoryAndTheAmountsAsItsRecordSays) {
    // Before the guess the panel shows the 200 held and the 400 that a right guess would make of
    // it. Afterwards it shows 400 and 800.
    EXPECT_TRUE(says(200) && says(400));
    EXPECT_FALSE(stage.reachable(panel->takeButton())) << "one guess at least";
    guess(1, 400, "TC");
    EXPECT_EQ(server.requests("playbonus").at(0).at("response"), "B");
    EXPECT_FALSE(says(800) || shows(*panel, "TC_small")) << "nothing is given away before the card lies open";
    // One second is enough for the card to turn, but the verdict still stands. Two more seconds
    // take it past its end, and the big card is turned back while the small one stays in the
    // history.
    stage.runFor(1);
    EXPECT_TRUE(says(400) && says(800));
    EXPECT_TRUE(shows(*panel, "TC") && shows(*panel, "TC_small") && shows(*panel, "6S_small"));
    EXPECT_FALSE(shows(*panel, "7S_small"));
    stage.runFor(2);
    EXPECT_FALSE(shows(*panel, "TC"));
    EXPECT_TRUE(stage.reachable(panel->takeButton()));
}

// The player wants to guess only once, but keeps tapping while the win is celebrated.
TEST_F(GuessPanelTest, IgnoresTapsWhileTheWinIsCelebrated) {
    // The place is read once, as the player keeps tapping the same spot. Pressing there directly
    // also works while the button is disabled, which a tap through the button might not allow.
    const Rect place = panel->choice().bounds(stage.root());
    const auto tapAfter = [&](double seconds) {
        stage.runFor(seconds);
        stage.press({place.x + place.width / 2, place.y + place.height / 2});
        stage.release();
        stage.runTicks(3);  // enough for a tap's request to be sent
    };
    guess(0, 400, "2H");
    for (int taps = 0; taps < 9 && !stage.reachable(panel->takeButton()); ++taps) tapAfter(0.6);
    EXPECT_EQ(server.requests("playbonus").size(), 1u);
    tapAfter(1.2);
    // The same spot sends a request again, so the single request above was due to the lock and not
    // to taps that missed.
    EXPECT_EQ(server.requests("playbonus").size(), 2u);
}

TEST_F(GuessPanelTest, CollectsAtTheLimitOrLetsThePlayerCollect) {
    for (const Money held : {400, 800}) {
        // Checked before both guesses, so it also shows that the first win, below the limit, isn't
        // collected by itself.
        EXPECT_TRUE(server.requests("collectmatch").empty());
        guess(0, held, "2H");
        stage.runFor(3);
    }
    // No reply was prepared for this request, so its outcome is unknown: the choices stay locked,
    // and a tap on the take button repeats it, this time with an answer.
    EXPECT_EQ(server.requests("collectmatch").size(), 1u);
    confirm();
    EXPECT_FALSE(stage.reachable(panel->choice()));
    server.answer("collectmatch", {{"user", {{"pointa", balance + 600}}}});
    EXPECT_TRUE(tap(panel->takeButton()));
    playToIdle();
    EXPECT_EQ(header->getCredit(), balance + 600);
}

TEST_F(GuessPanelTest, LightsTheChoicesInTurnWhileTheyAreHeard) {
    const auto shines = [this](int choice) { return panel->choice(choice).halo().radius > 0; };
    for (const int choice : {0, 1, 0}) EXPECT_TRUE(until([&] { return shines(choice); }, 1)) << choice;
    // Locked choices are grey and get no light, although the timer goes on running.
    guess(0, 400, "2H");
    EXPECT_FALSE(until([&] { return shines(0) || shines(1); }, 1));
}

}  // namespace
