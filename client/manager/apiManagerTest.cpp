/*
 * Fires two failing calls per case at a test server, changes the client's state before the replies
 * are handled, then counts the alerts on the stage. The calls only queue work: nothing is heard
 * until the stage's ticks run, so a case can slip its own step in between.
 */
#include "client/manager/apiManager.h"

#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/testing/ClientForTest.h"
#include "engine/ui/Alert.h"

#include <gtest/gtest.h>

namespace {

TEST(apiManager, TellsThePlayerOnceThatHisSessionIsOver) {
    const struct {
        const char* name;
        void (*meanwhile)(ClientForTest&);  // what happens before the replies come
        std::size_t messages;
        // A row that leaves these two out gets the defaults, so only rows whose reply differs name
        // them.
        const char *error = "", *status = "critical";
    } cases[] = {
        {"though he has asked for nothing", [](ClientForTest&) {}, 1},
        {"also if the error's code is the status", [](ClientForTest&) {}, 1, "", "unknown_session"},
        {"not if the server refuses for another reason", [](ClientForTest&) {}, 0, "system_maintenance"},
        {"not if a link has handed over another session", [](ClientForTest&) { global.sessionKey = "new"; }, 0},
        {"not at a table on the game server, which does it itself",
         [](ClientForTest& player) {
             gameInfo.gameid = "table", gameInfo.type = "multiplayer";
             player.nav.add("table", std::make_unique<Node>());
             player.nav.show("table");
         },
         0},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        ClientForTest player("tolvane_my_kiosk");
        global.errorObj = {{"unknown_session", "Please log in again."}};
        // Two failures in a row show that the second adds no second message.
        for (int i = 0; i < 2; ++i) {
            player.server.answer("mlobby", {{"status", c.status}, {"error", c.error}});
            apiManager2(player.stage.scope()).callAPI("lobby", "mlobby", {}, Json::object());
        }
        c.meanwhile(player);
        player.stage.runTicks(5);
        EXPECT_EQ(all<Alert>(player.stage.root()).size(), c.messages);
        // `gameInfo` is a global and outlives `player`, so the table set by a case would otherwise
        // still be there for the next test.
        gameInfo = {};
    }
}

}  // namespace
