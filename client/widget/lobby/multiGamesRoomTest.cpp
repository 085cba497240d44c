/*
 * Drives the pop-up on a simulated client, whose server has queued replies and whose stage counts
 * time in ticks. A test queues replies to `mgametable`, runs ticks until they have arrived, then
 * taps a row or the close button and checks the rows, the requests or the pack that opens. Two
 * kinds of game pass through it: `multiplayer`, whose list is asked for again and again and whose
 * tables need a game server, and `syncres`, whose list is asked for once.
 */
#include "client/widget/lobby/multiGamesRoom.h"

#include "client/Enviroment.h"
#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/testing/ClientForTest.h"
#include "client/widget/PictureButton.h"
#include "engine/ui/Alert.h"
#include "records/skins/BrandSkins.h"

#include <gtest/gtest.h>

namespace {

constexpr int second = ticksPerSecond;

// Builds a reply with `count` tables whose ids run on from `first`. The index is the id plus 500,
// so that a test can tell which of the two a row shows: `tables(7, 120)` gives the ids 7 to 126
// and the indices 507 to 626. With a count of 0, the list is an empty array, not null.
Json tables(int first, int count, int minbet = 10) {
    Json list = Json::array();
    for (int i = first; i < first + count; ++i)
        list.push_back(
            {{"tableid", i}, {"tableindex", i + 500}, {"ptmultiplier", 2}, {"minbet", minbet}, {"maxbet", 99}});
    return {{"gametable", list}};
}

// Opens the pop-up with its replies already queued, in the order in which the requests will take
// them. The constructor runs no ticks after that, so a test must run some before it can read
// `shown`.
struct Chooser : ClientForTest {
    Chooser(std::string gameid, std::string type, const std::vector<Json>& lists,
            const char* brand = "tolvane_my_kiosk")
        : ClientForTest(brand) {
        for (const Json& list : lists) server.answer("mgametable", list);
        nav.make<multiGamesRoom>(*Enviroment::brand().skins->chooser, std::move(gameid), std::move(type));
    }
    const auto& shown() { return all<List<GameTable>>(nav).at(0)->items(); }
    bool isOpen() { return !all<multiGamesRoom>(nav).empty(); }
    int asked(const char* action) { return int(server.requests(action).size()); }
    // Runs five ticks after the tap, so that the reply to a request for a game server has arrived
    // when a test goes on. The row must be in sight.
    void choose(int row) {
        stage.tap(*all<List<GameTable>>(nav).at(0)->row(row));
        stage.runTicks(5);
    }
};

TEST(multiGamesRoom, KeepsTheTablesThatItOpenedWith) {
    const struct {
        const char *game, *type;
        int first, last;  // the numbers of the first and the last listed table
    } cases[] = {{"p2p_gaple_multiplayer", "multiplayer", 1, 100}, {"casino_sedie_syncres", "syncres", 507, 626}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.type);
        const bool onServers = c.type == std::string("multiplayer");
        // Table 7 is missing from the second list, the tables 127 to 137 are new in it, and its
        // least stake is 50. A game on servers must therefore keep 120 rows, leave table 7 at 10
        // and raise table 126 to 50.
        Chooser chooser(c.game, c.type, {tables(7, 120), tables(8, 130, 50)});
        chooser.stage.runTicks(10 * second);
        EXPECT_EQ(chooser.asked("mgametable"), onServers ? 3 : 1) << "at once, after 4 seconds and every 5";
        ASSERT_EQ(chooser.shown().size(), 120u);
        EXPECT_EQ(chooser.shown().front()->number, c.first);
        EXPECT_EQ(chooser.shown().back()->number, c.last);
        EXPECT_EQ(chooser.shown().front()->minbet, 10) << "it has left the list";
        EXPECT_EQ(chooser.shown().back()->minbet, onServers ? 50 : 10);
    }
}

TEST(multiGamesRoom, TakesThePlayerToHisTable) {
    const struct {
        const char* name;
        const char *game, *type;
        int row;
        Json gameServer;
        const char* pack;  // the pack that is loaded; empty: no game opens, and the player may choose again
    } cases[] = {
        {"an even table", "casino_sedie_syncres", "syncres", 0, {}, "casino_sedie_syncres1"},
        {"an odd table", "casino_sedie_syncres", "syncres", 1, {}, "casino_sedie_syncres2"},
        {"a game server",
         "p2p_gaple_multiplayer",
         "multiplayer",
         1,
         {{"gameserver", {{"ip", "::1"}, {"port", 99}}}},
         "p2p_gaple_multiplayer"},
        {"no game server", "p2p_gaple_multiplayer", "multiplayer", 1, {{"status", "error"}}, ""},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        // Rows 0 and 1 hold the tables 2 and 3, hence the even and the odd case, and the `c.row +
        // 2` below.
        Chooser chooser(c.game, c.type, {tables(2, 3)});
        if (!c.gameServer.is_null()) chooser.server.answer("mgameserver", c.gameServer);
        chooser.stage.runTicks(5);
        chooser.choose(c.row);
        EXPECT_EQ(chooser.opened.pack.id, c.pack);
        EXPECT_EQ(chooser.isOpen(), c.pack == std::string());
        EXPECT_EQ(gameInfo.tableid, c.row + 2);
        EXPECT_EQ(gameInfo.multiplier, 2);
    }
}

TEST(multiGamesRoom, NamesTheGenreWhereItsOperatorExpectsOne) {
    for (const auto& [brand, named] : {std::pair{"tolvane_my_kiosk", true}, {"dravik", true}, {"fenwise", false}}) {
        SCOPED_TRACE(brand);
        Chooser chooser("casino_sedie_syncres", "syncres", {tables(1, 1)}, brand);
        chooser.stage.runTicks(5);
        Json fields{{"ptype", "pointa"}, {"gameid", "casino_sedie_syncres"}, {"version", "5.1.4"}};
        if (named) fields.update({{"mode", "table"}, {"genre", "public"}});
        EXPECT_EQ(chooser.server.requests("mgametable"), std::vector{fields});
    }
}

TEST(multiGamesRoom, ShowsATablesNumberLimitsAndLeastStake) {
    Chooser chooser("casino_sedie_syncres", "syncres", {tables(1, 1, 50)});
    chooser.stage.runTicks(5);
    std::string shown;
    for (const Text* text : all<Text>(*all<List<GameTable>>(chooser.nav).at(0)->row(0))) shown += text->text() + "|";
    EXPECT_EQ(shown, "|501|0.50 - 0.99|0.50|");
}

TEST(multiGamesRoom, CanBeClosedWhileARequestIsUnanswered) {
    Chooser chooser("p2p_gaple_multiplayer", "multiplayer", {tables(1, 3)});
    // One tick sends the request but doesn't yet bring its reply.
    chooser.stage.tick();
    chooser.stage.tap(*all<PictureButton>(chooser.nav).back());
    chooser.stage.runTicks(10 * second);
    EXPECT_FALSE(chooser.isOpen());
    EXPECT_EQ(chooser.asked("mgametable"), 1);
}

TEST(multiGamesRoom, LeadsOnlyToTheTableWhereThePlayerStillSits) {
    constexpr int own = 21;  // far below the tables that a list shows first
    Json list = tables(1, 30);
    list["gametable"][own]["reconnect"] = true;
    Chooser chooser("p2p_gaple_multiplayer", "multiplayer", {list});
    chooser.stage.runTicks(5);
    ASSERT_TRUE(all<List<GameTable>>(chooser.nav).at(0)->row(own)) << "it isn't in sight";
    // The player's own row comes last, because the count of requests adds up over the loop: it
    // must still be 0 after both neighbours and then become 1.
    for (const int row : {own - 1, own + 1, own}) {
        chooser.choose(row);
        EXPECT_EQ(chooser.asked("mgameserver"), row == own);
    }
}

TEST(multiGamesRoom, ListsTheFirstTablesThatOpenWhileThePlayerWaits) {
    Chooser chooser("p2p_gaple_multiplayer", "multiplayer", {tables(1, 0), tables(1, 3)});
    chooser.stage.runTicks(5 * second);
    EXPECT_EQ(chooser.shown().size(), 3u);
}

TEST(multiGamesRoom, ClosesInsteadOfLoadingForEverWhenItsListIsRefused) {
    Chooser chooser("casino_sedie_syncres", "syncres", {});
    chooser.stage.runTicks(5);
    EXPECT_FALSE(chooser.isOpen());
}

TEST(multiGamesRoom, SaysWhyItClosesAlsoWhenTheServerWasSilentBefore) {
    Chooser chooser("casino_sedie_syncres", "syncres", {{{"status", "request_timeout"}}});
    chooser.stage.runTicks(10);
    EXPECT_FALSE(chooser.isOpen());
    EXPECT_EQ(all<Alert>(chooser.stage.root()).size(), 2u);
}

TEST(multiGamesRoom, UncoversTheLobbyWhenItIsClosedOnTheWayToATable) {
    Chooser chooser("p2p_gaple_multiplayer", "multiplayer", {tables(1, 3)});
    std::vector<bool> covered;
    global.loadingDisplay = [&covered](bool on, const std::string&) { covered.push_back(on); };
    chooser.stage.runTicks(5);
    // Doesn't use `choose`, whose five ticks would run past the moment that is tested here,
    // between the tap and the opening of the table.
    chooser.stage.tap(*all<List<GameTable>>(chooser.nav).at(0)->row(0));
    chooser.stage.tick();
    chooser.stage.tap(*all<PictureButton>(chooser.nav).back());
    chooser.stage.runTicks(5);
    EXPECT_EQ(covered, (std::vector{true, false}));
    // The handler above refers to `covered`, which ends with this test, while `global` lives on.
    global.loadingDisplay = [](bool, const std::string&) {};
}

}  // namespace
