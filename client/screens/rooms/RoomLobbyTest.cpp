/*
 * Tests the room lobby as a player meets it: a `Sitter` starts a client with prepared server
 * replies, taps at places computed from the skin and lets the stage's time run. The tests then
 * compare the requests that reached the server, the chips and `gameInfo`. Replies have to be
 * queued before the step that makes the client ask for them. A request without a queued reply is
 * refused, which several tests rely on.
 */
#include "client/Enviroment.h"
#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/parameters/lobbyInfo.h"
#include "client/screens/rooms/JoinPage.h"
#include "client/screens/rooms/RoomHomePage.h"
#include "client/testing/ClientForTest.h"
#include "records/skins/BrandSkins.h"

#include <gtest/gtest.h>

namespace {

constexpr char texas[] = "casino_texas_multiplayer";
// The poll interval in seconds; `global.interval` takes it in milliseconds.
constexpr double period = 2;

Json entry(const char* gameid, const char* status = "active") { return {{"gameid", gameid}, {"status", status}}; }

struct Sitter : ClientForTest {
    explicit Sitter(Json lists = Json::array({entry(texas)})) : ClientForTest("crestel") {
        global.interval = int(period * 1000);
        global.showError = [](std::string_view) {};
        // These objects are global, so values from an earlier test would otherwise last into this
        // one.
        gameInfo = {};
        lobbyInfo = {};
        // One reply is queued, for the request that the lobby makes when it comes up. Later
        // requests for the list are refused.
        server.answer("wlobby", {{"lists", std::move(lists)}});
        lobby = &show("lobby_crestel");
    }

    // Takes the corner of a button and presses 40 units inside it. The tick between press and
    // release lets the stage see both, and the 0.4 seconds let a page finish sliding, as the lobby
    // ignores a chosen game until then.
    void tapAt(Spot at) {
        stage.press({at.x + 40, at.y + 40});
        stage.tick();
        stage.release();
        stage.runFor(0.4);
    }
    // Buttons follow one another at a distance of 134, so place 2 lies 268 below the top of the
    // column.
    void tapGame(int place) { tapAt({skin.home.columns[1].at.x, skin.home.columns[1].at.y + place * 134}); }
    void goBack() { tapAt(skin.join.page.back.at); }
    // Each queued reply serves one request, so `times` is the number of polls that succeed.
    void offer(Json tables, int times = 1) {
        for (; times > 0; --times) server.answer("mgametable", {{"gametable", tables}});
    }
    // Shows another screen in place of the lobby, which stays alive with its open page.
    void cover() {
        nav.add("game", std::make_unique<Node>());
        nav.show("game");
    }
    List<TableChip>& chips() { return *all<List<TableChip>>(*lobby).at(0); }
    int asked(const char* action) { return int(server.requests(action).size()); }

    const RoomLobbySkin& skin = *Enviroment::brand().skins->roomLobby;
    Node* lobby;
};

TEST(RoomLobby, ShowsTheListedGamesInItsOwnOrderWithoutGaps) {
    // The order differs from the skin's on purpose, and one game is listed twice, first as
    // inactive. The tap at place 1 meets the game in maintenance and chooses nothing; place 3 lies
    // below the last visible button.
    const Json lists{entry(texas), entry("zhajihua", "inactive"), entry("p2p_thebull_multiplayer", "maintenance"),
                     entry("casino_doudizhu_multiplayer", "inactive"), entry("casino_doudizhu_multiplayer")};
    for (int place = 0; const char* opened : {"casino_doudizhu_multiplayer", "", texas, ""}) {
        // A new client for each tap, because a chosen game opens a page that covers the buttons.
        Sitter sitter(lists);
        sitter.tapGame(place++);
        EXPECT_EQ(gameInfo.gameid, opened);
    }
}

TEST(RoomLobby, PollsForTheOpenGameAndGoesOnAfterARefusal) {
    Sitter sitter;
    sitter.tapGame(0);
    sitter.cover();
    sitter.stage.runFor(period);
    const Json fields{{"ptype", "pointa"}, {"version", "5.1.4"}, {"gameid", texas}};
    EXPECT_EQ(sitter.server.requests("mgamemeta"), std::vector{fields});

    // The extra 0.1 seconds keep the expected poll clear of the end of the run.
    sitter.stage.runFor(period + 0.1);
    EXPECT_EQ(sitter.asked("mgamemeta"), 2) << "the first was refused";

    sitter.nav.show("lobby_crestel");
    sitter.goBack();
    EXPECT_EQ(sitter.asked("wlobby"), 2) << "the first and the one when it was shown again, which is refused, too";
    sitter.stage.runFor(period + 0.1);
    EXPECT_EQ(sitter.asked("wlobby"), 3);
}

// In the second case eight different stakes meet six pictures, so 6, 7 and 8 share rank 6, and the
// two tables with stake 3 share rank 3. In the third case the player sits at two tables, and just
// the first of them stays open.
TEST(JoinPage, RanksTheStakesAndKeepsThePlayerToHisTable) {
    const struct {
        std::vector<int> stakes, ranks;
        std::vector<int> seats;  // the indexes of the tables at which the player still sits
        const char* open;
    } cases[] = {
        {{100, 20, 5, 10}, {4, 3, 1, 2}, {}, "yyyy"},
        {{1, 2, 3, 3, 4, 5, 6, 7, 8}, {1, 2, 3, 3, 4, 5, 6, 6, 6}, {}, "yyyyyyyyy"},
        {{5, 10, 20}, {1, 2, 3}, {1, 2}, "nyn"},
    };
    for (const auto& c : cases) {
        Sitter sitter;
        Json tables;
        for (const int stake : c.stakes) tables.push_back({{"minbet", stake}});
        for (const int seat : c.seats) tables[std::size_t(seat)]["reconnect"] = true;
        sitter.offer(tables);
        sitter.tapGame(0);

        std::vector<int> ranks;
        std::string open;
        for (const auto& chip : sitter.chips().items())
            ranks.push_back(chip->rank), open += chip->table.canEnter ? 'y' : 'n';
        EXPECT_EQ(ranks, c.ranks);
        EXPECT_EQ(open, c.open);
    }
}

TEST(JoinPage, PollsOneAfterAnotherWhileItIsShown) {
    Sitter sitter;
    const Json tables = Json::array({{{"tableid", 7}}});
    // The two openings of the page use up these replies, so the refusal meets the first poll after
    // the second opening.
    sitter.offer(tables, 2);
    sitter.server.answer("mgametable", {{"status", "error"}});
    sitter.offer(tables, 20);
    sitter.tapGame(0);
    sitter.goBack();
    sitter.tapGame(0);
    sitter.stage.runFor(2.5 * period);
    // One request for each opening, then polls after one and two periods; the run ends half a
    // period before the third.
    EXPECT_EQ(sitter.asked("mgametable"), 2 + 2) << "also after a refusal";

    sitter.cover();
    sitter.stage.runFor(3 * period);
    // Three periods pass without a request while the lobby is covered.
    EXPECT_EQ(sitter.asked("mgametable"), 4);

    sitter.nav.show("lobby_crestel");
    sitter.stage.runFor(1.5 * period);
    // One request at once when the page is shown again, and one a period later.
    EXPECT_EQ(sitter.asked("mgametable"), 4 + 2);
    EXPECT_EQ(sitter.chips().count(), 1);
}

// The player's table is the eleventh of twelve, too far down to be in sight unless the list
// scrolls to it. The row is checked for null before the stage is asked whether a tap can reach it.
TEST(JoinPage, ShowsTheTableWhereThePlayerStillSitsThoughManyAreListedBeforeIt) {
    Json tables;
    for (int stake = 1; stake <= 12; ++stake) tables.push_back({{"minbet", stake}});
    tables[10]["reconnect"] = true;
    Sitter sitter;
    sitter.offer(tables);
    sitter.tapGame(0);
    ListRow* own = sitter.chips().row(10);
    EXPECT_TRUE(own && sitter.stage.reachable(*own));
}

TEST(JoinPage, ListsTheTablesThoughTheFirstRequestIsRefused) {
    Sitter sitter;
    sitter.server.answer("mgametable", {{"status", "error"}});
    sitter.offer(Json::array({{{"tableid", 7}}}));
    sitter.tapGame(0);
    // Long enough for the one repeated request, which comes a period after the refusal.
    sitter.stage.runFor(1.5 * period);
    EXPECT_EQ(sitter.chips().count(), 1);
}

TEST(JoinPage, EntersTheTableOfAChip) {
    Sitter sitter;
    sitter.offer(
        Json::array({{{"tableid", 7}, {"minbet", 50}, {"maxbet", 900}, {"multiplier", 3}, {"onlineuser", 4}}}));
    sitter.server.answer("mgameserver", {{"gameserver", {{"ip", "10.0.0.1"}, {"port", 4000}}}});
    sitter.tapGame(0);
    sitter.stage.tap(*sitter.chips().row(0));
    sitter.stage.runTicks(5);

    // The request repeats the table's number and stakes. The multiplier and the number of players
    // aren't sent, but have to arrive in `gameInfo`.
    const Json fields{{"ptype", "pointa"}, {"version", "5.1.4"}, {"mode", "group"}, {"genre", "public"},
                      {"gameid", texas},   {"tableid", 7},       {"minbet", 50},    {"maxbet", 900}};
    EXPECT_EQ(sitter.server.requests("mgameserver"), std::vector{fields});
    EXPECT_EQ(std::tie(gameInfo.multiplier, gameInfo.onlineUsers, gameInfo.serverPort), std::tuple(3, 4, 4000));
    EXPECT_EQ(sitter.opened.gameID, texas);
}

// No reply is queued for `mgameserver`, so each attempt fails and frees the keypad for the next.
// That is why "12<3!4!" enters 13 and then, with the digits still there, 134. In "12^!5!" going
// back clears the digits, so the first '!' does nothing and 5 is entered alone.
TEST(PwdJoinPage, EntersTheNumberThatWasTyped) {
    const struct {
        const char* keys;  // '<' erases, '!' enters, '^' goes back and opens it again
        std::vector<int> entered;
    } cases[] = {
        {"<!", {}}, {"0007!", {7}}, {"123456789!", {12345678}}, {"12<3!4!", {13, 134}}, {"12^!5!", {5}},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.keys);
        Sitter sitter;
        gameInfo.gameid = texas;
        RoomHomePage& home = *all<RoomHomePage>(*sitter.lobby).at(0);
        // The signal is sent directly, since the home page has no button for it.
        const auto open = [&] { home.pwdjoin(), sitter.stage.runFor(0.4); };
        open();
        for (const char key : std::string_view(c.keys)) {
            // The string lists the keys in the keypad's order, three to a row: '0' is at place 9,
            // thus in row 3, column 0, which is 270 below the first key.
            const auto place = int(std::string_view("7894561230<!").find(key));
            if (key == '^')
                sitter.goBack(), open();
            else
                sitter.tapAt(
                    {sitter.skin.keypad.keysAt.x + place % 3 * 186, sitter.skin.keypad.keysAt.y + place / 3 * 90});
        }
        std::vector<Json> expected;
        for (const int tableid : c.entered)
            expected.push_back({{"ptype", "pointa"},
                                {"version", "5.1.4"},
                                {"mode", "table"},
                                {"genre", "private"},
                                {"gameid", texas},
                                {"tableid", tableid}});
        EXPECT_EQ(sitter.server.requests("mgameserver"), expected);
    }
}

}  // namespace
