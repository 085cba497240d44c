/*
 * Follows screens through a navigator by the text they write when they are built, shown, hidden
 * and deleted. Each step compares that text with the expected events and clears it, so a step sees
 * only what happened since the last one. The steps build on each other and can't be reordered.
 */
#include "engine/ui/Navigator.h"

#include "engine/display/Stage.h"

#include <gtest/gtest.h>

namespace {

struct HeardScreen : Node {
    std::string& heard;
    std::string name;

    HeardScreen(std::string& heard, std::string name) : heard(heard), name(std::move(name)) {}
    ~HeardScreen() override { heard += name + " gone, "; }
    void build() override { heard += name + " built, "; }
    void shown() override { heard += name + " shown, "; }
    void hidden() override { heard += name + " hidden, "; }
};

}  // namespace

TEST(Navigator, ShowsOneScreenAndKeepsTheOthers) {
    // Declared before the stage, and so destroyed after it: screens still write here from their
    // destructors.
    std::string heard;
    Stage stage;
    auto& navigator = stage.root().make<Navigator>();
    const auto expect = [&](const char* what) {
        EXPECT_EQ(heard, what);
        heard.clear();
    };
    EXPECT_TRUE(navigator.add("lobby", std::make_unique<HeardScreen>(heard, "lobby")));
    EXPECT_FALSE(navigator.add("lobby", std::make_unique<HeardScreen>(heard, "second")));
    expect("second gone, ");
    navigator.show("lobby");
    navigator.show("lobby");
    navigator.show("nowhere");
    expect("lobby built, lobby shown, ");

    navigator.add("game", std::make_unique<HeardScreen>(heard, "game"));
    navigator.show("game");
    expect("lobby hidden, game built, game shown, ");
    EXPECT_EQ(navigator.screen("lobby")->parent(), nullptr);
    navigator.remove("game");
    expect("game hidden, ");  // deleted only at the end of the tick, since the screen may have called `remove` itself
    EXPECT_EQ(navigator.shownId(), "");
    stage.tick();
    expect("game gone, ");
    // A kept screen isn't built a second time.
    navigator.show("lobby");
    expect("lobby shown, ");

    // The navigator isn't told of this. It finds out by looking for the screen among its children.
    navigator.shownScreen()->dispose();
    EXPECT_FALSE(navigator.has("lobby"));
    EXPECT_TRUE(navigator.add("lobby", std::make_unique<HeardScreen>(heard, "new lobby")));
    heard.clear();
    navigator.show("lobby");
    expect("new lobby built, new lobby shown, ");
}
