// Tests a table that is laid out for an upright device, and so lies on its side on the stage. Fingers must still reach
// what they touch.
#include "tour/multiplayer/tableTests.h"

#include <gtest/gtest.h>

namespace {

constexpr char chineseChess[] = "p2p_chinesechess_multiplayer";

TEST(TurnedTable, MovesThePieceUnderTheFinger) {
    Stage stage;
    World world(stage, brandListing(chineseChess), World::Media::blank);
    ASSERT_TRUE(sitsDown(world, chineseChess));
    ASSERT_TRUE(getsTurn(world));
    world.run(0.5);

    // The player moves his left cannon, a piece near the lower edge of the stage, sideways to the middle line of the
    // board, which lies at half the height of the stage.
    for (const Point at : {Point{622, 524}, Point{622, 320}}) world.tapOn(at, 1, 0.1);
    const Json last = world.find<multiplayer::ServerTable>()->shownTable().at("match").at("last");
    EXPECT_TRUE(last == Json({{"from", 64}, {"to", 67}}) || last == Json({{"from", 25}, {"to", 22}})) << last;
}

}  // namespace
