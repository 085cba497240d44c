/*
 * Runs a page stack through a push and a pop, looking at it in the middle of each slide and after
 * it. A second test taps toggle buttons of a group. Both collect signals in a string, so that
 * missing, extra or misordered ones show up.
 */
#include "engine/ui/PageStack.h"

#include "engine/display/Image.h"
#include "engine/display/Stage.h"
#include "engine/ui/ToggleGroup.h"

#include <gtest/gtest.h>

namespace {

TEST(PageStack, SlidesItsPagesAndKeepsThem) {
    Stage stage;
    auto& pages = stage.root().make<PageStack>(960);
    Quad& home = pages.addPage("home", std::make_unique<Quad>(960, 640));
    Quad& list = pages.addPage("list", std::make_unique<Quad>(960, 640));
    pages.addPage("other", std::make_unique<Node>());
    std::string changes;
    pages.changed.connect(stage.scope(), [&] { changes += pages.activeId() + " "; });

    // Neither this nor the unknown id starts a slide, or the push of the list would be ignored.
    pages.pop();
    pages.push("unheard");
    pages.push("list");
    stage.runTicks(3);
    EXPECT_LT(home.x(), 0);
    // Both pages move together, one page width apart.
    EXPECT_NEAR(list.x() - home.x(), 960, 0.01);
    EXPECT_FALSE(stage.reachable(home) || stage.reachable(list));
    pages.push("other");
    pages.pop();
    EXPECT_EQ(changes, "");

    stage.runFor(1);
    EXPECT_EQ(list.x(), 0);
    EXPECT_TRUE(stage.reachable(list));
    EXPECT_EQ(home.stage(), nullptr);

    // The root is on the stack already, so only the `pop` has an effect.
    pages.push("home");
    pages.pop();
    stage.runTicks(3);
    EXPECT_GT(list.x(), 0);
    stage.runFor(1);
    EXPECT_TRUE(stage.reachable(home));
    EXPECT_EQ(list.stage(), nullptr);
    EXPECT_EQ(changes, "list home ");
}

TEST(ToggleGroup, KeepsExactlyOneSelected) {
    Stage stage;
    ToggleGroup group(stage.scope());
    std::vector<ToggleButton*> buttons;
    for (int i = 0; i < 3; ++i) {
        buttons.push_back(&stage.root().make<ToggleButton>("tab"));
        buttons.back()->at(200 * i, 0);
        group.add(*buttons.back());
    }
    std::string changes;
    group.changed.connect(stage.scope(), [&] { changes += std::to_string(group.selected()); });
    for (const int tapped : {0, 2, 2, 1}) {
        EXPECT_TRUE(stage.tap(*buttons[tapped]));
        stage.runTicks(3);
        for (int i = 0; i < 3; ++i) EXPECT_EQ(buttons[i]->selected(), i == tapped);
    }
    // Button 0 is selected from the start, and the second tap on 2 changes nothing, so two of four
    // taps signal.
    EXPECT_EQ(changes, "21");
}

}  // namespace
