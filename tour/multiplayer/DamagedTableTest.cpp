// Whatever the game server tells of a table, the player can leave it.
#include "client/screens/multiplayer/ServerTable.h"
#include "records/Brand.h"
#include "tour/tiles.h"

#include <gtest/gtest.h>

#include <sstream>

namespace {

TEST(DamagedTable, CanBeLeft) {
    const struct {
        const char *name, *game, *path;
        Json value;
    } cases[] = {
        {"he plays, though no hand has begun", "casino_doudizhu_multiplayer", "/playing", true},
        {"the same where he can't leave a hand", "p2p_gaple_multiplayer", "/playing", true},
        {"he may bet more stakes than there are buttons", "p2p_thebull_multiplayer", "/legal/maxbet", largestNumber},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Stage stage;
        const std::string brand = brandListing(c.game);
        World world(stage, brand, World::Media::blank);
        bool damaged = false;
        world.lines.spoil = [&](std::string& mail) {
            std::istringstream messages(std::exchange(mail, {}));
            for (std::string text; std::getline(messages, text); mail += text + '\n') {
                Json message = Json::parse(text);
                const Json::json_pointer path("/data/table" + std::string(c.path));
                if (!message.contains(path)) continue;
                message[path] = c.value;
                text = message.dump();
                damaged = true;
            }
        };
        world.login("mira", "mira888");
        ASSERT_TRUE(world.runUntil([&] { return world.screen() == brandOf(brand).lobbyId; }, 30));
        world.run(1);
        ASSERT_TRUE(enterByTile(world, c.game));
        ASSERT_TRUE(world.runUntil([&] { return world.find<multiplayer::BuyIn>() != nullptr; }, 30));
        ASSERT_TRUE(world.tap(multiplayer::translate("sitdown")));
        ASSERT_TRUE(world.runUntil([&] { return damaged; }, 60));
        world.run(0.3);

        EXPECT_TRUE(world.tapPicture(multiplayer::backButton.key));
        world.run(0.3);
        EXPECT_TRUE(world.tap(multiplayer::translate("leave")));
        world.run(0.5);
        EXPECT_EQ(world.screen(), brandOf(brand).lobbyId);
    }
}

}  // namespace
