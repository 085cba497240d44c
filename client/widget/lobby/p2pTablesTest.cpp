/*
 * Opens the panel on a simulated client, feeds it lists of tables reply by reply, and checks which
 * tables it shows, which button it offers and what a tap requests. The order of the queued replies
 * matters: the first goes to the public list, the second to the search for a private seat, and
 * later ones to refreshes, a change of tab or a return to the panel. Time passes as the stage
 * runs, so a test can also stop between a request and its reply.
 */
#include "client/widget/lobby/p2pTables.h"

#include "client/Enviroment.h"
#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/testing/ClientForTest.h"
#include "client/widget/lobby/JoinPane.h"
#include "client/widget/PictureButton.h"
#include "engine/ui/Alert.h"
#include "engine/ui/TextInput.h"
#include "records/skins/BrandSkins.h"

#include <gtest/gtest.h>

#include <algorithm>

namespace {

// A list of tables with these ids. At a table with a negative id, the player still has a seat.
Json seats(std::initializer_list<int> ids) {
    Json list = Json::array();
    for (const int id : ids)
        list.push_back({{"tableid", std::abs(id)},
                        {"reconnect", id < 0},
                        {"multiplier", 4},
                        {"onlineuser", 5},
                        {"minbet", 200},
                        {"maxbet", 400},
                        {"minbuy", 600},
                        {"maxbuy", 900}});
    return {{"gametable", list}};
}

// Starts with the panel open and its first two requests answered; a refresh follows 5 seconds
// after each reply. `privately` answers the search for a seat, not a tap on the private tab, which
// takes the next of `lists`.
struct Picking : ClientForTest {
    explicit Picking(const std::vector<Json>& lists, const char* brand = "zemmet_id",
                     const char* game = "casino_texas_multiplayer", const Json& privately = seats({}))
        : ClientForTest(brand) {
        global.interval = 5000;
        for (const Json& list : lists) {
            server.answer("mgametable", list);
            // With the first list, the picker looks for the player's seat at the private tables.
            if (&list == &lists.front()) server.answer("mgametable", privately);
        }
        nav.make<p2pTables>(*Enviroment::brand().skins->stackedLobby->games.picker, game);
        stage.runTicks(10);
    }

    List<GameTable>& list() { return *all<List<GameTable>>(nav).at(0); }
    // Searches the whole stage, pop-ups included, and finds hidden buttons too, so that a test can
    // check `visible`. A button with this label must exist.
    Button& button(const std::string& label) {
        const auto buttons = all<Button>(stage.root());
        return **std::ranges::find(buttons, label, [](Button* one) { return one->label(); });
    }
    // Tells whether the tap reached the node, and runs five ticks so that a reply to it has
    // arrived. A test that needs the moment before the reply calls `stage.tap` itself.
    bool tap(Node& node) {
        const bool reached = stage.tap(node);
        stage.runTicks(5);
        return reached;
    }
};

// Spells out the row of one table with stakes of 200 to 400, buy-ins of 600 to 900 and 5 players.
// Brands differ in their fields and their format: 200-400 reads 2.00-4.00 with `pellory`. A
// missing field shows as NaN, and the last case expects a row without any text.
TEST(p2pTables, ShowsTheFieldsThatTheRecordNamesForEachColumn) {
    Json withoutLeast = seats({1});
    withoutLeast["gametable"][0].erase("minbuy");
    const struct {
        const char *brand, *game;
        Json tables;
        const char* row;
    } cases[] = {
        {"zemmet_id", "casino_texas_multiplayer", seats({1}), "1|200-400|600-900|5/8|"},
        {"pellory", "casino_texas_multiplayer", seats({1}), "1|2.00-4.00|6.00-9.00|5/8|"},
        {"zemmet_id", "p2p_gaple_multiplayer", seats({1}), "1|200|900|5/4|"},
        {"kavrel", "p2p_gaple_multiplayer", seats({1}), "1|200|600-900|5/4|"},
        {"orlent", "p2p_domino_multiplayer", withoutLeast, "1|400|NaN-900|5/6|"},
        {"orlent", "casino_groupbull_multiplayer", seats({1}), "1|200|900|5|"},
        {"orlent", "p2p_bigdig_multiplayer", seats({1}), ""},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.brand + std::string(c.game));
        Picking picking({c.tables}, c.brand, c.game);
        std::string row;
        for (const Text* cell : all<Text>(*picking.list().row(0)))
            if (!cell->text().empty()) row += cell->text() + "|";
        EXPECT_EQ(row, c.row);
    }
}

TEST(p2pTables, KeepsItsChoiceThroughRefreshesAndOffersOneWayIn) {
    const struct {
        const char* name;
        Json next;        // the list five seconds after the player has chosen table 2 of the tables 1, 2 and 3
        const char* way;  // the button that is shown
        int table;        // the table that the button leads to
    } cases[] = {
        {"the chosen table has moved", seats({3, 1, 2}), "join", 2},
        {"there are more", seats({4, 5, 1, 2}), "join", 2},
        {"the chosen table has gone", seats({3, 1}), "join", 3},
        {"the player has a seat at another table", seats({1, 2, -3}), "reconnect", 3},
        {"the player has a seat at two tables", seats({-1, 2, -3}), "join", 2},
        {"none is left", seats({}), "", 0},
        {"the server refuses", {{"status", "error"}}, "join", 2},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Picking picking({seats({1, 2, 3}), c.next});
        EXPECT_TRUE(picking.tap(*picking.list().row(1)));
        // The refresh is due after 5 seconds; the further half second lets its reply arrive.
        picking.stage.runFor(5.5);
        const std::string way = c.way;
        EXPECT_EQ(picking.button("join").visible(), way == "join");
        EXPECT_EQ(picking.button("reconnect").visible(), way == "reconnect");
        EXPECT_EQ(picking.stage.reachable(picking.button("private")), way != "reconnect");
        if (way.empty()) continue;

        picking.server.answer("mgameserver", {{"gameserver", {{"ip", "::1"}, {"port", 99}}}});
        EXPECT_TRUE(picking.tap(picking.button(way)));
        const Json asked{{"mode", "table"},    {"genre", "public"},  {"ptype", "pointa"},
                         {"version", "5.1.4"}, {"tableid", c.table}, {"gameid", "casino_texas_multiplayer"},
                         {"minbet", 200},      {"maxbet", 400}};
        EXPECT_EQ(picking.server.requests("mgameserver"), std::vector{asked});
        EXPECT_EQ(picking.opened.pack.id, "casino_texas_multiplayer");
        EXPECT_EQ(std::tuple(gameInfo.multiplier, gameInfo.onlineUsers, gameInfo.serverPort), std::tuple(4, 5, 99));
    }
}

// The same private list is queued twice: once for the search, which finds the seat at table 8, and
// once for the request that follows when the panel opens the private tab by itself.
TEST(p2pTables, LeadsAPlayerBackToThePrivateTableWhereHisHandStillRuns) {
    const Json privately = seats({1, 2, 3, 4, 5, 6, 7, -8});
    Picking picking({seats({1, 2}), privately}, "zemmet_id", "casino_texas_multiplayer", privately);
    EXPECT_FALSE(picking.button("join").visible());
    // The row is null when it is out of sight, so the list must have scrolled down to the eighth
    // table.
    const ListRow* own = picking.list().row(7);
    EXPECT_TRUE(own && own->selected()) << "another table is marked, or his is out of sight";
    EXPECT_TRUE(picking.tap(picking.button("reconnect")));
    EXPECT_EQ(all<TextInput>(picking.stage.root()).at(0)->text(), "8") << "the table whose password is asked for";
}

// At another table he would miss his turns in the hand that he still plays.
TEST(p2pTables, LetsAPlayerWhoComesBackChooseOnlyOnceItKnowsWhetherHeStillHasASeat) {
    // The second list waits for the player's return. The search for a private seat isn't repeated
    // then, so it needs no further reply.
    Picking picking({seats({1, 2}), seats({1, -2})});
    picking.server.answer("mgameserver", Json::object());
    EXPECT_TRUE(picking.tap(picking.button("join")));
    Node& lobby = picking.nav;
    // Taking the panel out and adding it again shows it anew, as a return from a game does.
    lobby.add(all<p2pTables>(lobby).at(0)->take());
    EXPECT_FALSE(picking.stage.reachable(*picking.list().row(0)));
    picking.stage.runTicks(5);
    EXPECT_TRUE(picking.stage.reachable(picking.button("reconnect")));
}

// The press comes right after the list has changed. If table 1 has gone, the button now leads to
// table 2, and the tap must do nothing. If table 1 has only moved to second place, it is still the
// chosen one, and the tap must count.
TEST(p2pTables, LeadsNobodyToATableThatHasJustTakenThePlaceOfHis) {
    for (const bool gone : {true, false}) {
        Picking picking({seats({1, 2}), gone ? seats({2}) : seats({2, 1})});
        while (picking.list().items().front()->tableid == "1") picking.stage.tick();
        picking.stage.press(picking.button("join").toStage({20, 20}));
        picking.stage.tick();
        picking.stage.release();
        picking.stage.runTicks(5);
        EXPECT_EQ(picking.server.requests("mgameserver").empty(), gone);
    }
}

TEST(p2pTables, CanBeClosedWhileAListIsAwaited) {
    Picking picking({seats({1}), seats({2})});
    picking.stage.tap(picking.button("private"));
    // One tick isn't enough for the reply, so the board is still locked; the close button lies
    // outside it.
    picking.stage.tick();
    EXPECT_FALSE(picking.stage.reachable(picking.button("general"))) << "the list has come already";
    picking.tap(*all<PictureButton>(picking.nav).back());
    EXPECT_TRUE(all<p2pTables>(picking.nav).empty());
}

// The list is refused at the opening and again after 5 seconds, and comes after 10. Only the first
// refusal may raise an alert, but the requests must go on after both.
TEST(p2pTables, SaysOnlyOnceThatTheServerRefusesTheList) {
    Picking picking({{{"status", "error"}}, {{"status", "error"}}, seats({1})});
    EXPECT_TRUE(picking.tap(picking.button("OK")));
    picking.stage.runFor(5);
    EXPECT_TRUE(all<Alert>(picking.stage.root()).empty());
    picking.stage.runFor(5);
    EXPECT_EQ(picking.list().count(), 1) << "it goes on asking";
}

TEST(p2pTables, LeadsNowhereOnceThePlayerHasClosedThePassword) {
    Picking picking({seats({1}), seats({7})});
    picking.tap(picking.button("private"));
    picking.tap(picking.button("join"));
    picking.server.answer("mgameserver", {{"gameserver", {{"ip", "::1"}, {"port", 99}}}});
    picking.stage.tap(picking.button("confirm"));
    // The request is under way when the pane closes. The `tap` below then runs the ticks in which
    // the reply arrives, and no pack may open.
    picking.stage.tick();
    picking.tap(*all<PictureButton>(*all<JoinPane>(picking.stage.root()).at(0)).back());
    EXPECT_TRUE(all<JoinPane>(picking.stage.root()).empty());
    EXPECT_EQ(picking.opened.pack.id, "");
}

// The private tab lists the tables 7 and 8, of which the first is chosen; the refresh behind the
// pane leaves only 8. The request must still name 7. An empty password must leave its field out,
// which `field` reports as null.
TEST(p2pTables, SendsAPrivateTablesPasswordForTheTableThatWasChosen) {
    for (const std::string password : {"secret", ""}) {
        Picking picking({seats({1}), seats({7, 8}), seats({8})});
        EXPECT_TRUE(picking.tap(picking.button("private")));
        EXPECT_EQ(picking.server.requests("mgametable").back()["genre"], "private");
        EXPECT_TRUE(picking.tap(picking.button("join")));
        picking.stage.runFor(5);  // table 7 leaves the list meanwhile

        all<TextInput>(picking.stage.root()).at(1)->text(password);
        picking.server.answer("mgameserver", Json::object());
        EXPECT_TRUE(picking.stage.tap(picking.button("confirm")));
        picking.stage.runTicks(5);
        const Json asked = picking.server.requests("mgameserver").at(0);
        EXPECT_EQ(asked["tableid"], 7);
        EXPECT_EQ(field(asked, "password"), password.empty() ? Json() : Json(password));
        EXPECT_TRUE(all<JoinPane>(picking.stage.root()).empty());
    }
}

}  // namespace
