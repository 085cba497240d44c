/*
 * Checks pop-ups and alerts on a real stage, driven by touches, keys and ticks. The tests share a
 * desk with a button beneath the layer, and judge a pop-up mostly by whether that button can be
 * reached or tapped.
 */
#include "engine/ui/PopUps.h"

#include "engine/display/Stage.h"
#include "engine/ui/Alert.h"
#include "engine/ui/TextInput.h"

#include <gtest/gtest.h>

namespace {

// A pop-up that reports a fixed size, which differs from that of its contents.
struct Window : Node {
    // The contents stick out on all sides and their middle isn't the window's, so centring by them
    // would give another position.
    Window() { make<Quad>(400, 300).at(-50, -20); }
    double width() const override { return 200; }
    double height() const override { return 100; }
};

// The button is made before the layer and so lies beneath it. The owner comes last, because its
// scope is made from the stage's and must go before the stage does.
struct Desk {
    Stage stage;
    Button& below = stage.root().make<Button>("Bet");
    PopUps& popUps = PopUps::of(stage);
    Scope owner{stage.scope()};
};

}  // namespace

TEST(PopUps, AreCentredByTheSizeTheyReport) {
    Desk desk;
    auto& window = desk.popUps.show(std::make_unique<Window>(), desk.owner);
    // (960 - 200) / 2 = 380 across, and (640 - 100) / 2 = 270 down.
    EXPECT_EQ(window.x(), 380);
    EXPECT_EQ(window.y(), 270);
    desk.popUps.upright = true;
    desk.popUps.centre(window);
    const Point middle = window.toStage({100, 50}), below = window.toStage({100, 60});
    EXPECT_NEAR(middle.x, 480, 0.01);
    EXPECT_NEAR(middle.y, 320, 0.01);
    // The second point lies 10 below the middle in the window's own terms. Turned with its left
    // side down, the window's downward direction points right on the stage, so 480 becomes 490.
    EXPECT_NEAR(below.x, 490, 0.01);
}

// A pop-up that takes or disposes itself doesn't tell the layer, so these two cases need a tick
// before the veil goes. The other two must work at once.
TEST(PopUps, LockWhatLiesBelowUntilTheyLeave) {
    const struct {
        const char* name;
        void (*leave)(Desk&, Node&);
    } cases[] = {
        {"taken by the layer", [](Desk& d, Node& w) { d.popUps.take(w); }},
        {"taken by itself", [](Desk& d, Node& w) { (void)w.take(), d.stage.tick(); }},
        {"disposed by itself", [](Desk& d, Node& w) { w.dispose(), d.stage.tick(); }},
        {"its owner closed", [](Desk& d, Node&) { d.owner.close(); }},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Desk desk;
        auto& window = desk.popUps.show(std::make_unique<Window>(), desk.owner);
        auto& overlay = desk.stage.root().make<Quad>(960, 640);  // added later, but must lie below the pop-up
        desk.stage.tick();
        EXPECT_TRUE(desk.stage.reachable(window));
        EXPECT_FALSE(desk.stage.reachable(desk.below));
        // The overlay covers the button too, and would hide it even after the veil has gone.
        overlay.dispose();
        c.leave(desk, window);
        EXPECT_TRUE(desk.stage.reachable(desk.below));
        EXPECT_TRUE(desk.popUps.empty());
    }
}

TEST(PopUps, TakeFingersAndKeysFromWhatLiesBelow) {
    Desk desk;
    int bets = 0;
    desk.below.tapped.connect(desk.owner, [&] { ++bets; });
    desk.below.size(200, 100);
    desk.stage.press({50, 50});
    desk.stage.tick();
    EXPECT_TRUE(desk.below.pressed());
    auto& field = desk.stage.root().make<TextInput>();
    field.focus();
    desk.popUps.show(std::make_unique<Window>(), desk.owner);
    desk.stage.pressKey({.key = Key::other, .text = "x"});
    // The press began on the button before the pop-up came, so only cancelled input keeps this
    // release from counting as a bet.
    desk.stage.release();
    desk.stage.tick();
    EXPECT_EQ(field.text(), "");
    EXPECT_EQ(bets, 0);
}

TEST(PopUps, CanBeShownAgain) {
    Desk desk;
    auto& window = desk.popUps.show(std::make_unique<Window>(), desk.owner);
    auto kept = desk.popUps.take(window);
    ASSERT_EQ(kept.get(), &window);
    // Shown without a veil this time, so the button must stay within reach while the window is
    // open.
    desk.popUps.show(std::move(kept), desk.owner, {.modal = false, .centred = false});
    desk.stage.tick();
    EXPECT_EQ(window.stage(), &desk.stage);
    EXPECT_TRUE(desk.stage.reachable(desk.below));
}

TEST(Alert, ClosesBeforeItCallsBack) {
    Desk desk;
    // Starts as true, so the test also fails if the callback is never called.
    bool open = true;
    const auto leave = [&] { open = !desk.popUps.empty(); };
    auto& alert = Alert::show(desk.stage, {"Leave?", "Your bet stays."}, {{"Stay"}, {"Leave", leave}});
    desk.stage.tick();
    EXPECT_TRUE(desk.stage.tap(alert.button(1)));
    desk.stage.tick();
    EXPECT_FALSE(open);
}

TEST(Alert, ClosesOneAfterAnotherForAPlayerWhoKeepsTapping) {
    Desk desk;
    int bets = 0;
    desk.below.size(960, 640);
    desk.below.tapped.connect(desk.owner, [&] { ++bets; });
    Alert::show(desk.stage, {"", "No reply"}, {{"OK"}});
    auto& top = Alert::show(desk.stage, {"", "No reply"}, {{"OK"}});
    desk.stage.runFor(1);
    const Point ok = top.button(0).toStage({10, 10});
    // There are more taps than alerts, all at the same place, and the button beneath fills the
    // stage. A tap that got through would count as a bet.
    for (int taps = 0; taps < 3; ++taps) {
        desk.stage.press(ok);
        desk.stage.tick();
        desk.stage.release();
        desk.stage.runFor(0.5);
    }
    EXPECT_TRUE(desk.popUps.empty());
    EXPECT_EQ(bets, 0);
}

TEST(Alert, WrapsOnRequestOrForLackOfRoom) {
    const auto height = [](std::string message, bool wrap) {
        Alert alert({"", std::move(message)}, {{"OK"}});
        alert.validate();
        alert.look().message = {.size = 20, .wrap = wrap};
        alert.look().padding = Padding::sides(15, 150);
        alert.look().background = {};
        return alert.height();
    };
    // Wider than the inner width of 400, and wider than the whole alert may be.
    const std::string line(45, 'a'), longer(200, 'a');
    // The height with a single line of text, against which the others are compared.
    const double one = height("a", true);
    EXPECT_EQ(height(line, false), one);
    EXPECT_GT(height(line, true), one);
    EXPECT_GT(height(longer, false), one);
}

TEST(Alert, StaysWithinItsLargestSize) {
    Desk desk;
    std::string endless;
    for (int i = 0; i < 400; ++i) endless += "word ";
    auto& alert = Alert::show(desk.stage, {"", endless}, {{"OK"}});
    desk.stage.tick();
    EXPECT_LE(alert.width(), 700);
    EXPECT_LE(alert.height(), 500);
    EXPECT_TRUE(desk.stage.reachable(alert.button(0)));
}
