/*
 * Checks `loadTotalBalance` against a server with prepared replies: which amount becomes the
 * credit, whether the lobby is redrawn and whether the caller is told to go on. Replies come in
 * while the stage ticks, so a test can change things between a request and its reply.
 */
#include "client/util/LobbyUtil.h"

#include "client/global.h"
#include "client/parameters/lobbyInfo.h"
#include "client/testing/ClientForTest.h"
#include "engine/ui/Alert.h"

#include <gtest/gtest.h>

namespace {

// The amounts differ to show which one counts: 500 is taken first, then the sum, 2000, replaces
// it.
const Json wallets{{"user", {{"pointa", 500}}}, {"response", {{"balance", 2000}}}, {"notice", "Hello"}};

TEST(LobbyUtil, LoadsTheBalanceOfAllWalletsUntilTheSessionEnds) {
    const struct {
        const char* name;
        Json reply;
        Money credit;
        int redrawn, refreshed;
        std::size_t messages = 0;
    } cases[] = {
        {"several wallets", wallets, 2000, 1, 1},
        {"one wallet", {{"user", {{"pointa", 500}}}}, 500, 1, 1},
        {"a refusal", {{"status", "error"}, {"user", {{"pointa", 500}}}}, 7, 0, 1},
        {"the session's end", {{"status", "critical"}}, 7, 0, 0, 1},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        ClientForTest player("tolvane_my_kiosk");
        // No reply contains 7, so a credit that is still 7 was not touched.
        global.credit.update({7});
        int redrawn = 0, refreshed = 0;
        lobbyInfo.updateLobbyCredit = [&] { ++redrawn; };
        player.server.answer("thirdparty", c.reply);
        LobbyUtil util(player.stage.scope());
        util.loadTotalBalance([&] { ++refreshed; });
        player.stage.runTicks(5);
        EXPECT_EQ(global.credit, c.credit);
        EXPECT_EQ(redrawn, c.redrawn);
        EXPECT_EQ(refreshed, c.refreshed);
        EXPECT_EQ(all<Alert>(player.stage.root()).size(), c.messages);
        // Drops `updateLobbyCredit`, which refers to this round's `redrawn`.
        lobbyInfo = {};
    }
}

TEST(LobbyUtil, IgnoresLateRepliesAndKeepsANewerBalance) {
    ClientForTest player("tolvane_my_kiosk");
    for (int i = 0; i < 2; ++i) player.server.answer("thirdparty", wallets);
    std::string heard;
    LobbyUtil util(player.stage.scope());
    util.loadTotalBalance([&] { heard += "first"; });
    util.loadTotalBalance([&] { heard += "second"; });
    // Both requests are already out, so their balance is overtaken, and 2000 must not replace 300.
    global.credit.update({300});  // a game's reply came in between
    player.stage.runTicks(5);
    EXPECT_EQ(heard, "second");
    EXPECT_EQ(global.credit, 300);

    player.server.answer("thirdparty", {{"transaction", {{"type", "topup"}, {"amount", 5000}}}});
    util.loadTotalBalance([&] { heard += "third"; });
    // Closing makes the third reply a late one: its callback stays silent, but the top-up is still
    // announced.
    util.closeTotalBalanceApi();
    player.stage.runTicks(5);
    EXPECT_EQ(heard, "second");
    EXPECT_EQ(all<Alert>(player.stage.root()).size(), 1u) << "the server reports a top-up only once";
}

}  // namespace
