// Tests tables while the game server's messages are damaged or missing. The player must always be able to leave, and
// must see the true state of the table.
#include "client/widget/multiplayer/Countdown.h"
#include "engine/FramePace.h"
#include "tour/multiplayer/tableTests.h"

#include <gtest/gtest.h>

namespace {

// Each case gets a stage and world of its own. The wrong value is written into every message that
// has the path, not just the first, so no later correct message can put the table right again. The
// way out is then tried as a player would: the back button, the choice to leave, and the lobby as
// the next screen.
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
        World world(stage, brandListing(c.game), World::Media::blank);
        bool damaged = false;
        editNews(world, [&](Json& message) {
            const Json::json_pointer path("/data/table" + std::string(c.path));
            // Writing through a pointer would create a missing entry, so messages without the path
            // must pass as they are. Otherwise a table without legal moves would suddenly have
            // some.
            if (!message.contains(path)) return;
            message[path] = c.value;
            damaged = true;
        });
        ASSERT_TRUE(sitsDown(world, c.game));
        // Without this wait, the test could leave an undamaged table and prove nothing.
        ASSERT_TRUE(world.runUntil([&] { return damaged; }, 60));
        world.run(0.3);

        EXPECT_TRUE(world.tapPicture(multiplayer::backButton.key));
        world.run(0.3);
        EXPECT_TRUE(world.tap(multiplayer::translate("leave")));
        world.run(0.5);
        EXPECT_EQ(world.screen(), Enviroment::brand().lobbyId);
    }
}

// The server refuses a move that it has offered, and its refusal is lost on the way.
TEST(UnansweredMove, CanBeRepeated) {
    Stage stage;
    const char* game = "casino_texas_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    // The first edit lets the client offer an all-in beyond the server's real limit, which the
    // server then refuses. The second renames that refusal to a pong, so that the client never
    // learns of it.
    editNews(world, [](Json& message) {
        const Json::json_pointer most("/data/table/legal/maxraise");
        if (message.contains(most)) message[most] = largestNumber;
        if (message["event"] == multiplayer::news::refused) message["event"] = multiplayer::news::pong;
    });
    ASSERT_TRUE(sitsDown(world, game));
    // Searches anew at each call and gives null if no button has this label, because the buttons
    // come and go with the player's turn.
    const auto buttonOf = [&](const char* move) {
        return world.find([&](Node& node) {
            const auto* button = dynamic_cast<Button*>(&node);
            return button && button->label() == multiplayer::translate(move);
        });
    };
    ASSERT_TRUE(world.runUntil([&] { return buttonOf("allin"); }, 300));
    world.run(0.5);
    EXPECT_TRUE(stage.tap(*buttonOf("allin")));
    world.run(0.5);
    // Half a second after the tap, the moves must be gone, so that the player can't send two. They
    // must return within three more seconds, though no answer has come.
    EXPECT_FALSE(buttonOf("fold"));
    ASSERT_TRUE(world.runUntil([&] { return buttonOf("fold"); }, 3));
    EXPECT_TRUE(stage.tap(*buttonOf("fold")));
    world.run(0.5);
    // The legal moves vanish from the table only if the second move has reached the server and was
    // taken.
    EXPECT_FALSE(world.find<multiplayer::ServerTable>()->shownTable().contains("legal"));
}

// A message that arrived while the device slept gives more time than is really left.
TEST(SleepAtATable, KeepsTheTimeLeftRight) {
    Stage stage;
    const char* game = "casino_texas_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(sitsDown(world, game));
    const auto* table = world.find<multiplayer::ServerTable>();
    const auto now = [&] { return world.server.clock().now().count(); };
    std::int64_t ends = 0;  // the server's time at which the turn ends
    // Only reads along and changes nothing. Each message with a table sets the end anew: if it
    // comes at 100000 and gives 20000, the turn ends at 120000.
    world.connections.editServerLines = [&](std::string& lines) {
        std::istringstream messages(lines);
        for (std::string text; std::getline(messages, text);)
            if (const Json message = Json::parse(text); message["data"].contains("table"))
                ends = now() + message["data"]["table"]["turn"]["left"].get<std::int64_t>();
    };
    ASSERT_TRUE(world.runUntil([&] { return table->shownTable().at("playing") == true; }, 60));
    world.stall(8);
    world.run(0.1);
    // The client must subtract the time that a message has waited. If it counted from the moment
    // of waking, it would show up to eight seconds too much, far beyond the 200 allowed here.
    EXPECT_NEAR(double(table->shownTable().at("turn").at("left").get<std::int64_t>()), double(ends - now()), 200);
}

// The awaited message is made to look as if it had come at the start of a sleep of eight seconds.
// If 30000 was left to buy in, it now says 38000, and the eight dropped seconds bring that back to
// 30. A clock that ignores the sleep shows more than the case allows.
TEST(SleepAtATable, KeepsTheTimeRightThatBeganMeanwhile) {
    const struct {
        const char *name, *game;
        std::string_view event;
        const char* path;
        int seconds;
    } cases[] = {
        {"to buy in", "casino_texas_multiplayer", multiplayer::news::seated, "/data/table/buy/timeout", 30},
        {"to bet", "casino_groupbull_multiplayer", multiplayer::news::placeBet, "/data/table/turn/left", 15},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Stage stage;
        World world(stage, brandListing(c.game), World::Media::blank);
        bool slept = false;
        editNews(world, [&](Json& message) {
            // Only the first such message is changed. Later ones carry the right time, and another
            // sleep would spoil the count.
            if (slept || message["event"] != c.event) return;
            Json& left = message[Json::json_pointer(c.path)];
            left = left.get<int>() + 8000;
            stage.ticker().drop(8);
            slept = true;
        });
        ASSERT_TRUE(isAskedToBuyIn(world, c.game));
        world.run(0.5);
        // In the case of the buy-in, the message has come by now, and the clock to be read belongs
        // to that question. Sitting down would close it, so only the case of the bet goes on to a
        // seat.
        if (!slept) world.tap(multiplayer::translate("sitdown"));
        ASSERT_TRUE(world.runUntil([&] { return slept; }, 60));
        world.run(0.5);
        const auto* clock = world.find<multiplayer::Countdown>();
        ASSERT_TRUE(clock);
        EXPECT_LE(std::stoi(textsIn(*clock).front()), c.seconds);
    }
}

// On a busy machine, a picture may take a second. The client runs only a few ticks meanwhile, but the server soon
// closes a connection on which it hears nothing.
TEST(SlowPictures, KeepThePlayerAtTheTable) {
    Stage stage;
    const char* game = "p2p_bigdig_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(isAskedToBuyIn(world, game));
    for (int picture = 0; picture < 25; ++picture) {
        // Each round lasts one second: as many ticks as the client makes up for at once, then a
        // standstill for the rest. The 25 rounds thus take 25 seconds with few ticks.
        constexpr double ticked = double(FramePace::mostTicks) / ticksPerSecond;
        world.run(ticked);
        world.stall(1 - ticked);
    }
    // A deposit can only be taken if the connection has survived.
    EXPECT_TRUE(world.tap(multiplayer::translate("sitdown")));
    world.run(0.5);
    EXPECT_GT(world.deposits(), 0);
}

// When the device wakes up, it may get messages about a hand that has ended in the meantime.
TEST(SleepAtATable, AsksForNoFurtherHand) {
    Stage stage;
    const char* game = "p2p_gaple_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    bool dealt = false;
    // Takes all lines out and puts them back one by one. The loop's last part appends the text,
    // and it runs after a continue too, so unchanged messages aren't lost.
    world.connections.editServerLines = [&](std::string& lines) {
        std::istringstream messages(std::exchange(lines, {}));
        for (std::string text; std::getline(messages, text); lines += text + '\n') {
            Json message = Json::parse(text);
            dealt |= message["event"] == multiplayer::news::deal;
            if (message["event"] != multiplayer::news::bought) continue;
            // The answer to the buy-in now tells of a running hand in which the player takes part.
            // The turn is replaced as a whole and keeps nothing but its id.
            message["data"]["table"].update({{"status", "playing"}, {"playing", true}, {"turn", {{"id", 1}}}});
            text = message.dump();
            stage.ticker().drop(8);
        }
    };
    ASSERT_TRUE(sitsDown(world, game));
    world.run(30);
    EXPECT_FALSE(dealt);
}

TEST(RefusedMove, IsReportedWhileTheCardsAreDealt) {
    Stage stage;
    const char* game = "casino_doudizhu_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    bool refused = false;
    // Appends a refusal, made from the first deal, behind the deal itself, so both arrive
    // together. The loop reads a copy, so it doesn't meet the line that it adds.
    world.connections.editServerLines = [&](std::string& lines) {
        std::istringstream messages(lines);
        for (std::string text; std::getline(messages, text);) {
            Json message = Json::parse(text);
            if (refused || message["event"] != multiplayer::news::deal) continue;
            message["event"] = multiplayer::news::refused;
            message["data"]["error"] = "invalid_action";
            lines += message.dump() + '\n';
            refused = true;
        }
    };
    ASSERT_TRUE(sitsDown(world, game));
    ASSERT_TRUE(world.runUntil([&] { return refused; }, 60));
    world.run(0.3);
    EXPECT_TRUE(world.sees(errorText("invalid_action")));
}

TEST(FloodOfMessages, EndsTheTableBeforeItFillsTheMemory) {
    Stage stage;
    const char* game = "casino_doudizhu_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(sitsDown(world, game));
    // Each delivery becomes 301 times as long. The copy is needed because the lines grow within
    // the loop.
    world.connections.editServerLines = [](std::string& lines) {
        const std::string once = lines;
        for (int i = 0; i < 300; ++i) lines += once;
    };
    EXPECT_TRUE(world.runUntil([&] { return world.screen() == Enviroment::brand().lobbyId; }, 60));
}

TEST(UnansweredMove, ShowsThatThePlayerWaits) {
    Stage stage;
    const char* game = "casino_texas_multiplayer";
    World world(stage, brandListing(game), World::Media::blank);
    ASSERT_TRUE(sitsDown(world, game));
    ASSERT_TRUE(getsTurn(world));
    world.run(5);
    // The answers may be cut off only now, since the player's turn has to arrive first.
    world.connections.editServerLines = [](std::string& lines) { lines.clear(); };
    ASSERT_TRUE(world.tap(multiplayer::translate("fold")));
    world.run(1);
    // A short delay must not disturb the player, so the sign is still absent after one second and
    // has to be there after three.
    EXPECT_FALSE(world.showsWaiting());
    world.run(2);
    EXPECT_TRUE(world.showsWaiting());
}

}  // namespace
