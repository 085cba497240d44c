// Tests a table that is laid out for an upright device, and so lies on its side on the stage. Fingers must still reach
// what they touch.
#include "client/screens/multiplayer/ServerTable.h"
#include "records/Brand.h"
#include "tour/tiles.h"

#include <gtest/gtest.h>

namespace {

constexpr char chineseChess[] = "p2p_chinesechess_multiplayer";

TEST(TurnedTable, MovesThePieceUnderTheFinger) {
    Stage stage;
    const std::string brand = brandListing(chineseChess);
    World world(stage, brand, World::Media::blank);
    world.login("mira", "mira888");
    ASSERT_TRUE(world.runUntil([&] { return world.screen() == brandOf(brand).lobbyId; }, 30));
    world.run(1);
    ASSERT_TRUE(enterByTile(world, chineseChess));
    ASSERT_TRUE(world.runUntil([&] { return world.find<multiplayer::BuyIn>() != nullptr; }, 30));
    world.run(0.5);
    ASSERT_TRUE(world.tap(multiplayer::translate("sitdown")));
    const auto* table = world.find<multiplayer::ServerTable>();
    ASSERT_TRUE(world.runUntil([&] { return table->shownTable().contains("legal"); }, 30));
    world.run(0.5);

    // The player moves his left cannon, a piece near the lower edge of the stage, sideways to the middle line of the
    // board, which lies at half the height of the stage.
    for (const Point at : {Point{622, 524}, Point{622, 320}}) {
        stage.press(at);
        stage.release();
        world.run(0.1);
    }
    const Json last = table->shownTable().at("match").at("last");
    EXPECT_TRUE(last == Json({{"from", 64}, {"to", 67}}) || last == Json({{"from", 25}, {"to", 22}})) << last;
}

}  // namespace
