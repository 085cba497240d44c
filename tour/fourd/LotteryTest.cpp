#include "client/screens/fourd/controls.h"
#include "client/screens/fourd/DrawChooser.h"
#include "tour/tiles.h"
#include "tour/World.h"

#include <gtest/gtest.h>

// The player has left his bets to the next draw. He touches its date once this draw has closed.
TEST(Lottery, OffersTheDrawAfterOneThatHasClosed) {
    Stage stage;
    World world(stage, "pellory", World::Media::blank);
    world.login("mira", "mira888");
    ASSERT_TRUE(world.runUntil([&] { return world.screen() == "lobby_pellory"; }, 30));
    world.run(1);
    ASSERT_TRUE(enterByTile(world, "number_4d"));
    world.run(5);
    ASSERT_TRUE(world.tap(fourd::translate("betting")));
    world.run(1);
    ASSERT_TRUE(world.tap(fourd::translate("nextdraw")));
    world.run(1);
    const auto dates = [&] { return world.find<fourd::DrawChooser>()->dates(); };
    const auto closed = dates();
    ASSERT_EQ(closed.size(), 1u);
    world.stall(8 * 60 * 60);
    ASSERT_TRUE(world.tap(closed.front()));
    world.run(1);
    EXPECT_EQ(dates().size(), 1u);
    EXPECT_NE(dates(), closed);
}
