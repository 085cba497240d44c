/*
 * Runs a banner through simulated time and checks when its page turns, and that pages and dots
 * agree after each wait.
 */
#include "client/widget/lobby/Banner.h"

#include "client/testing/ClientForTest.h"

#include <gtest/gtest.h>

namespace {

TEST(Banner, TurnsFiveSecondsAfterTheLastChange) {
    Stage stage;
    auto& banner = stage.root().make<Banner>(Size{358, 153});
    const Scroller& pages = *all<Scroller>(banner).at(0);
    const PageIndicator& dots = *all<PageIndicator>(banner).at(0);
    const auto entries = [](std::size_t count) { return std::vector<std::string>(count); };
    const auto after = [&](double seconds) {
        stage.runFor(seconds);
        EXPECT_EQ(pages.page(), dots.page());
        return pages.page();
    };

    banner.update(entries(3));
    EXPECT_EQ(after(4.9), 0);
    EXPECT_EQ(after(1), 1);
    EXPECT_EQ(after(5), 2);
    EXPECT_EQ(after(5), 0);

    // The last turn came at 15 seconds and the time is now 15.9, so the next is due at 20. The
    // swipe starts at 17.9; 4.5 seconds after it, page 1 must still be there.
    stage.runFor(2);
    stage.press({300, 50});
    for (double x = 300; x > 20; x -= 20) stage.move({x, 50}), stage.tick();
    stage.release();
    EXPECT_EQ(after(4.5), 1) << "the swipe has put off what was due";
    EXPECT_EQ(after(2), 2);

    banner.update(entries(2));
    stage.runFor(1);
    EXPECT_EQ(pages.pages(), 2);
    EXPECT_EQ(dots.pages(), 2);
    banner.update(entries(0));
    EXPECT_EQ(after(6), 0);
    EXPECT_EQ(dots.pages(), 0);
}

}  // namespace
