/*
 * Runs whole lobbies of several brands against a scripted server and checks what they ask for and
 * show. `Guest` resets the shared globals, opens the lobby and offers the steps of a player: open
 * a list, go back, enter a game and leave it. Replies are queued with `server.answer` before the
 * step that asks for them, and a request without a queued reply counts as refused. Time moves only
 * through `stage`, so the waits are chosen around the polling interval of 2.5 seconds. The tests
 * of `HomePage` and `GameCats` feed news in directly.
 */
#include "client/screens/stacked/StackedLobby.h"

#include "client/Enviroment.h"
#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/parameters/lobbyInfo.h"
#include "client/screens/stacked/GameCats.h"
#include "client/screens/stacked/GameListPage.h"
#include "client/screens/stacked/HomePage.h"
#include "client/screens/stacked/LiveRoomPage.h"
#include "client/testing/ClientForTest.h"
#include "client/widget/lobby/multiGamesRoom.h"
#include "client/widget/lobby/p2pTables.h"
#include "client/widget/noticePane.h"
#include "engine/ui/Alert.h"
#include "records/skins/BrandSkins.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <map>

namespace {

constexpr double slid = 0.6;  // seconds after which a page has slid in and has its reply

// An entry as the server lists it. The 7 players online come back in the check of
// `gameInfo.onlineUsers`.
Json listed(std::string_view id, std::string_view type = "singleplayer", std::string_view category = "",
            std::string_view status = "active") {
    return {{"gameid", id},         {"status", status}, {"type", type},
            {"category", category}, {"multiplier", 3},  {"onlineuser", {{"current", 7}}}};
}

Json homeReply(Json more = Json::object()) {
    Json reply{{"action", "wlobby"},
               {"user", {{"pointa", 900}}},
               {"wallets", {"online_casino", "singleplayer_games"}},
               {"market", Json::array()}};
    // `update` replaces whole top-level fields: another `user` takes the place of the old one,
    // while `wallets` and the rest stay.
    reply.update(more);
    return reply;
}

struct Guest : ClientForTest {
    // The names in braces are the games and the live room that have a picture in the test. Entries
    // without one aren't listed.
    explicit Guest(std::string_view brand, Json first = homeReply())
        : ClientForTest(brand, {"game", "number_4d", "livegame/liveGameIcon/newcomer"}) {
        global.interval = 2500;
        // The 500 differs from the 900 in `homeReply`, so a test can tell whether a reply's
        // balance was taken.
        global.credit.update({500});
        // These globals outlive a test, so each guest starts from empty ones.
        gameInfo = {};
        lobbyInfo = {};
        lobbyInfo.showLiveC = true;
        // The reply has to wait before the lobby is shown, since the lobby asks for it while
        // opening.
        server.answer("wlobby", std::move(first));
        lobby = &show(Enviroment::brand().lobbyId);
    }

    const StackedSkin& skin() const { return *Enviroment::brand().skins->stackedLobby; }
    void tapAt(Spot at) {
        // Half a unit inwards, so that the press lies inside a button whose corner is `at`.
        stage.press({at.x + 0.5, at.y + 0.5});
        stage.tick();
        stage.release();
        stage.runFor(slid);
    }
    void openList(Json lists = Json::array()) {
        // Queued before the tap, because opening the page sends the request.
        server.answer("wlobby", homeReply({{"lists", std::move(lists)}}));
        // The offset leads from the corner of the first category into its button.
        tapAt({skin().home.places[0].x + 100, skin().home.places[0].y + 80});
    }
    // The button for the live rooms lies on the bar or on the home page, depending on the skin.
    void openLive() { tapAt((skin().bar.live ? skin().bar.live : skin().home.live).at); }
    void goBack() { tapAt(skin().games.head.back.at); }
    void cover(const char* type) {
        // Sets what entering a game would leave behind. Table 12 should turn up in a request only
        // for a shared round.
        gameInfo.gameid = "game", gameInfo.type = type, gameInfo.tableid = 12;
        // An empty screen stands in for the game. The lobby stays in `nav` and can be shown again.
        nav.add("game", std::make_unique<Screen>());
        nav.show("game");
    }
    void uncover() { nav.show(Enviroment::brand().lobbyId); }
    // Counts all requests since the guest was made, so the expected numbers in a test add up.
    int asked(const char* action = "wlobby") { return int(server.requests(action).size()); }
    template <class T>
    int count() {
        return int(all<T>(stage.root()).size());
    }

    Node* lobby;
};

TEST(StackedLobby, PollsForTheOpenPageOrGame) {
    // `act` brings the lobby into a state; `action` and `fields` are the request that it should
    // then repeat.
    const struct {
        const char* name;
        std::function<void(Guest&)> act;
        const char* action;
        Json fields;
    } cases[] = {
        {"at home", [](Guest&) {}, "wlobby", Json::object()},
        {"at home, beneath a game", [](Guest& g) { g.cover("singleplayer"); }, "wlobby", Json::object()},
        {"in a list", [](Guest& g) { g.openList(); }, "wlobby", {{"wallet", "online_casino"}}},
        {"back from a list", [](Guest& g) { g.openList(), g.goBack(); }, "wlobby", Json::object()},
        {"beneath a game",
         [](Guest& g) { g.openList(), g.cover("multiplayer"); },
         "mgamemeta",
         {{"wallet", "online_casino"}, {"gameid", "game"}}},
        {"beneath a shared round",
         [](Guest& g) { g.openList(), g.cover("syncres"); },
         "mgamemeta",
         {{"wallet", "online_casino"}, {"gameid", "game"}, {"tableid", 12}}},
        {"in the live rooms", [](Guest& g) { g.openLive(); }, "thirdparty", {{"action", "getwalletbalance"}}},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        // A new guest for each case, so that no page or game of the former case is left.
        Guest guest("pellory");
        c.act(guest);
        // Just over one interval, so at least one poll falls into the new state.
        guest.stage.runFor(2.6);
        Json fields = c.fields;
        // These two fields go with every request, so the table leaves them out.
        fields.update({{"ptype", "pointa"}, {"version", "5.1.4"}});
        // The live rooms ask for their list and their wallets, too.
        auto requests = guest.server.requests(c.action);
        std::erase_if(requests, [&](const Json& one) { return field(one, "action") != field(fields, "action"); });
        // The home page asks once while opening and once by polling, so a single request there
        // would mean that it doesn't poll. The `std::string` makes this compare the text and not
        // two pointers.
        ASSERT_GE(requests.size(), c.action == std::string("wlobby") ? 2u : 1u);
        // Only the newest request counts, as earlier ones may stem from the page before.
        EXPECT_EQ(requests.back(), fields);
    }
}

TEST(StackedLobby, RefreshesAfterEachReplyAndShowsARefusalOnce) {
    Guest guest("thessel");
    guest.server.answer("wlobby", homeReply());
    // Together with the 0.2 seconds below, this encloses the interval of 2.5: nothing new is sent
    // at 2.4, and the second request is out at 2.6.
    guest.stage.runFor(2.4);
    EXPECT_EQ(guest.asked(), 1);
    EXPECT_EQ(global.credit, 500) << "the first reply's balance isn't taken";
    guest.stage.runFor(0.2);
    EXPECT_EQ(guest.asked(), 2);
    EXPECT_EQ(global.credit, 900);

    // No reply is queued for the next two requests, so both are refused, yet only one message may
    // appear.
    guest.cover("singleplayer");
    guest.uncover();
    guest.stage.runTicks(5);
    EXPECT_EQ(guest.asked(), 3) << "back from a game it doesn't wait; that is refused";
    guest.stage.runFor(2.6);
    EXPECT_EQ(guest.asked(), 4) << "refused, too";
    EXPECT_EQ(all<Alert>(guest.stage.root()).size(), 1u);
    guest.server.answer("wlobby", homeReply({{"user", {{"pointa", 700}}}}));
    guest.stage.runFor(2.6);
    EXPECT_EQ(global.credit, 700);

    // The message lies above the lobby, so its button is the last one found. While open it would
    // take the tap that `openList` makes.
    EXPECT_TRUE(guest.stage.tap(*all<Button>(guest.stage.root()).back()));  // closes the message
    guest.stage.runTicks(5);
    guest.openList();
    // Request 5 brought the 700, and opening the list sends number 6 without waiting for the
    // interval.
    EXPECT_EQ(guest.asked(), 6);
    lobbyInfo.needUpdateLobby = false;
    // Six seconds would hold two polls, but the cleared flag stops them. Once it is set again,
    // polling goes on.
    guest.stage.runFor(6);
    EXPECT_EQ(guest.asked(), 6);
    lobbyInfo.needUpdateLobby = true;
    guest.stage.runFor(2.6);
    EXPECT_EQ(guest.asked(), 7);
}

// While a promotion's wheel turns, the lobby shows no news but a top-up: the balance may already contain the prize.
TEST(StackedLobby, AnnouncesOnlyTopUpsWhileItsNewsMustWait) {
    Guest guest("thessel");
    guest.cover("singleplayer");
    guest.server.answer("wlobby", homeReply({{"transaction", {{"type", "topup"}, {"amount", 100}}}}));
    guest.uncover();
    // Cleared after the return has asked for news but before the ticks that bring the reply. The
    // reply's 900 must be left out while its top-up is still announced.
    lobbyInfo.needUpdateLobby = false;
    guest.stage.runTicks(5);
    EXPECT_EQ(global.credit, 500);
    EXPECT_EQ(guest.count<Alert>(), 1);
}

TEST(StackedLobby, ShowsThatTheSessionIsOverEvenAfterARefusal) {
    Guest guest("thessel");
    // The second request has no reply and brings the first message.
    guest.stage.runFor(2.6);
    EXPECT_EQ(guest.count<Alert>(), 1) << "refused";
    guest.server.answer("wlobby", {{"status", "critical"}, {"error", "unknown_session"}});
    // Long enough for two more polls. The first learns that the session is over, and the second
    // must not happen, which leaves three requests in all.
    guest.stage.runFor(6);
    EXPECT_EQ(guest.count<Alert>(), 2);
    EXPECT_EQ(guest.asked(), 3) << "then it asks no more";
}

TEST(StackedLobby, GivesTheOpenGameItsNewsAndCallsToTheTreasureBoxWhereThereIsOne) {
    for (const auto& [brand, boxes] : {std::pair{"pellory", 1}, {"ostrane", 0}, {"orlent", 0}}) {
        SCOPED_TRACE(brand);
        Guest guest(brand);
        std::string news;
        guest.openList();
        // Stands in for the open game and writes down each call, closed by a semicolon.
        global.updateGameInfo = [&](const auto& entries) {
            for (const GameEntry& entry : entries) news += entry.gameid;
            news += ";";
        };
        guest.cover("singleplayer");
        guest.server.answer("mgamemeta", Json::object());  // the game is no longer listed
        guest.server.answer("mgamemeta", {{"game", listed("game")}, {"treasurebox", "Y"}});
        // Time for two polls. The empty first reply causes no call at all, or `news` would begin
        // with a semicolon.
        guest.stage.runFor(4.9);
        EXPECT_EQ(news, "game;");
        // Where the brand has a treasure box, its call closes the game. Elsewhere the game stays
        // open.
        EXPECT_EQ(guest.nav.has("game"), boxes == 0);
    }
}

TEST(StackedLobby, EntersAGameByItsType) {
    // `opened` is the game entered at once; `rooms` and `pickers` count the windows that come
    // between. The same entry can lead to different ones in two brands.
    const struct {
        const char* brand;
        Json entry;
        const char* opened;
        int rooms, pickers;
    } cases[] = {
        {"pellory", listed("game"), "game", 0, 0},
        {"pellory", listed("number_4d"), "tessory", 0, 0},
        {"pellory", listed("number_4d", "syncres"), "", 1, 0},
        {"pellory", listed("game", "multiplayer", "p2p"), "", 0, 1},
        {"pellory", listed("game", "singleplayer", "", "maintenance"), "", 0, 0},
        {"brevane", listed("game", "multiplayer", "p2p"), "", 1, 0},
        {"brevane", listed("number_4d"), "number_4d", 0, 0},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.brand + c.entry.dump());
        Guest guest(c.brand);
        // The entry without a picture is dropped, which leaves the tested entry in row 0.
        guest.openList({listed("without_a_picture"), c.entry});
        guest.server.answer("mgametable", Json::object());
        auto& games = *all<List<ListedGame>>(*guest.lobby).at(0);
        ASSERT_EQ(games.count(), 1);
        EXPECT_TRUE(guest.stage.tap(*games.row(0)));
        guest.stage.runTicks(2);
        EXPECT_EQ(guest.opened.gameID, c.opened);
        EXPECT_EQ(guest.count<multiGamesRoom>(), c.rooms);
        EXPECT_EQ(guest.count<p2pTables>(), c.pickers);
        // A game under maintenance isn't entered, so the number stays at the 0 that `Guest` has
        // set.
        EXPECT_EQ(gameInfo.onlineUsers, c.entry["status"] == "active" ? 7 : 0);
    }
}

TEST(StackedLobby, ShowsTheRoomListAgainAfterAGameUntilItIsClosed) {
    Guest guest("kavrel");
    guest.openList({listed("game", "multiplayer")});
    // Two replies: one for opening the room list, one for asking again after the game.
    for (int i = 0; i < 2; ++i) guest.server.answer("mgametable", {{"gametable", Json::array()}});
    EXPECT_TRUE(guest.stage.tap(*all<List<ListedGame>>(*guest.lobby).at(0)->row(0)));
    guest.stage.runTicks(5);
    guest.server.answer("mgamemeta", Json::object());
    guest.cover("multiplayer");
    // Beneath the game the lobby polls for the game's data, so the number of table requests must
    // not grow.
    guest.stage.runFor(4.5);
    EXPECT_EQ(guest.asked("mgametable"), 1) << "it rests beneath the game";

    guest.server.answer("wlobby", homeReply());
    guest.uncover();
    guest.stage.runTicks(5);
    EXPECT_EQ(guest.asked("mgametable"), 2);
    // The last button of the room list closes it. After that, the next return from a game must not
    // bring it back.
    EXPECT_TRUE(guest.stage.tap(*all<PictureButton>(*all<multiGamesRoom>(*guest.lobby).at(0)).back()));
    guest.stage.runTicks(2);
    guest.cover("multiplayer");
    guest.uncover();
    EXPECT_EQ(guest.count<multiGamesRoom>(), 0);
}

TEST(StackedLobby, TurnsPagesOfItsOwnSizeAndKeepsThePageWhileTheNumberOfGamesStays) {
    // The numbers lie on both sides of a full page. Two of the brands show 8 games on a page and
    // the third 6, so 8 games make one page, 9 two and 17 three.
    const struct {
        const char* brand;
        int games, pages;
    } cases[] = {{"pellory", 8, 1}, {"pellory", 9, 2}, {"pellory", 17, 3}, {"orlent", 8, 1},
                 {"orlent", 17, 3}, {"brevane", 6, 1}, {"brevane", 7, 2}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.brand + std::to_string(c.games));
        Guest guest(c.brand);
        const auto games = [](int count) { return Json(std::vector<Json>(std::size_t(count), listed("game"))); };
        guest.openList(games(c.games));
        auto& tiles = *all<PagedTileList<ListedGame>>(*guest.lobby).at(0);
        const auto arrows = all<PictureButton>(tiles);
        EXPECT_EQ(tiles.list().pages(), c.pages);
        // The first page has nothing before it, and the arrow onwards appears only if another page
        // follows.
        EXPECT_FALSE(arrows[0]->visible());
        ASSERT_EQ(arrows[1]->visible(), c.pages > 1);
        if (c.pages == 1) continue;

        // The next poll brings as many games as before and keeps the second page. The one after
        // brings one more, which leads back to the first page.
        guest.server.answer("wlobby", homeReply({{"lists", games(c.games)}}));
        guest.server.answer("wlobby", homeReply({{"lists", games(c.games + 1)}}));
        EXPECT_TRUE(guest.stage.tap(*arrows[1]));
        guest.stage.runFor(2.6);
        EXPECT_EQ(tiles.list().page(), 1);
        EXPECT_TRUE(arrows[0]->visible());
        // Of two pages the second is the last, so the arrow onwards goes; of three it stays.
        EXPECT_EQ(arrows[1]->visible(), c.pages > 2);
        guest.stage.runFor(2.6);
        EXPECT_EQ(tiles.list().page(), 0);
    }
}

TEST(StackedLobby, ListsTheLiveRoomsThatItCanShow) {
    for (const auto& [brand, wanted] : {std::pair{"pellory", "ag allbet newcomer "}, {"orlent", "ag allbet "}}) {
        SCOPED_TRACE(brand);
        Guest guest(brand);
        Json platforms;
        // Inactive and unknown rooms are left out, while one under maintenance is still listed.
        // The last room needs a picture from the brand or from `Guest`, and just one of the two
        // brands shows it.
        for (const auto& [code, status] : {std::pair{"ag", "active"},
                                           {"gameart", "inactive"},
                                           {"unheard", "active"},
                                           {"allbet", "maintenance"},
                                           {"newcomer", "active"}})
            platforms.push_back({{"code", code}, {"status", status}});
        guest.server.answer("thirdparty", {{"response", {{"list", platforms}}}});
        guest.openLive();
        std::string shown;
        // Joined in list order, so the check also covers that the server's order is kept.
        for (const auto& platform : all<List<Platform>>(*guest.lobby).at(0)->items()) shown += platform->code + " ";
        EXPECT_EQ(shown, wanted);
    }
}

TEST(StackedLobby, ShowsItsNoticeInOneLineAndHidesAnEmptyOneIfItsSkinSaysSo) {
    for (const auto& [brand, seen] : {std::pair{"pellory", true}, {"orlent", false}}) {
        // This notice has only a bar, quotes and blanks, and counts as empty. Just one of the two
        // skins hides it.
        Guest guest(brand, homeReply({{"notice", " |\"\" "}}));
        noticePane& notice = *all<noticePane>(*guest.lobby).at(0);
        EXPECT_EQ(notice.visible(), seen) << brand;
        guest.server.answer("wlobby", homeReply({{"notice", "| Hello\nthere,<BR>Mira"}}));
        guest.stage.runFor(2.6);
        EXPECT_TRUE(notice.visible());
        // The leading bar goes, and the line break and the tag each become one blank.
        EXPECT_EQ(all<Text>(notice).at(0)->text(), "Hello there, Mira");
    }
}

TEST(HomePage, CountsTheJackpotUpFromBelowTheServersAmount) {
    // The constructor ticks once, so 0 steps already show one step of 20, and 4 steps show 5 * 20
    // = 100. The count starts 2400 below the amount, but not below 0: 123456 starts at 121056 and
    // is reached after 120 ticks, that is 119 steps. One step later it shows 123476, so it runs on
    // past the amount. The largest amount shows that digits beyond the seventh aren't cut off.
    const struct {
        Json jackpot;
        int steps;  // ticks of the jackpot
        const char* shown;
    } cases[] = {{2400, 0, "0000000 20"},
                 {2400, 4, "0000001 00"},
                 {"123456", 119, "0001234 56"},
                 {123456, 120, "0001234 76"},
                 {100, 0, "0000000 20"},
                 {{}, 0, "0000000 20"},
                 {98'765'432'100, 119, "987654321 00"}};
    Guest guest("pellory");
    for (const auto& c : cases) {
        SCOPED_TRACE(c.jackpot.dump());
        HomePage home(guest.skin().home, {}, LobbyNews(Json{{"jackpot", c.jackpot}}));
        for (int i = 0; i < c.steps; ++i) home.tick();
        std::string shown;
        for (const Text* text : all<Text>(home))
            if (text->style().font == "jp_digital") shown.append(shown.empty() ? "" : " ").append(text->text());
        EXPECT_EQ(shown, c.shown);
    }
}

TEST(HomePage, OffersThePromotionsThatRun) {
    // Each list in `markets` is one piece of news, applied in turn. In the third case promotion 0
    // leaves and returns, so it ends up behind promotion 1. The last case ends with a text in
    // place of a list, and the row must be empty.
    const struct {
        const char* brand;
        std::vector<Json> markets;
        std::vector<int> row;  // of the brand's promotions, from left to right
    } cases[] = {
        {"pellory", {{"market_luckywheelvyd", "market_luckwheel", "unheard"}}, {0, 3}},
        {"ostrane", {{"market_luckywheelvyd", "market_luckydraw"}}, {2}},
        {"pellory",
         {{"market_luckwheel", "market_luckymoney"}, {"market_luckymoney"}, {"market_luckwheel", "market_luckymoney"}},
         {1, 0}},
        {"orlent", {{"market_luckywheelvyd"}, {"market_luckywheelvyd", "market_luckymoney"}}, {0, 2}},
        {"brevane", {{"market_luckwheel"}, "no list"}, {}},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.brand + Json(c.markets).dump());
        Guest guest(c.brand);
        HomePage& home = *all<HomePage>(*guest.lobby).at(0);
        for (const Json& market : c.markets) home.update(LobbyNews(Json{{"market", market}}));
        const auto buttons = all<ClipButton>(home);
        std::vector<int> row;
        // The promotions' buttons are made before all others on the page, so their index is also
        // that of the promotion.
        for (int i = 0; i < int(buttons.size()); ++i)
            if (buttons[i]->visible()) row.push_back(i);
        // Sorting by `x` gives the order that the player sees, which can differ from the order in
        // which the buttons were made.
        std::ranges::sort(row, {}, [&](int i) { return buttons[i]->x(); });
        EXPECT_EQ(row, c.row);
    }
}

TEST(GameCats, PlacesTheCategoriesByTheServersWallets) {
    // In the first brand an unknown wallet becomes the button for games to come, and no list means
    // no buttons. In the other, categories keep their places unless they are named, so two can
    // share place 1. Its last case names six wallets for five places: the fifth moves a button to
    // place 5, and the sixth is ignored.
    const struct {
        const char* brand;
        Json wallets;
        const char* places;  // each button's picture and place, from back to front
    } cases[] = {
        {"pellory", Json::array({"online_games", "unheard", "number_games"}), "onlineGames1 comingSoon2 numberGames3 "},
        {"pellory", "no list", ""},
        {"brevane", {}, "comingSoon5 p2p1 slotnGames2 onlineCasino3 onlineGames4 "},
        {"brevane", Json::array({"online_casino", "singleplayer_games"}),
         "comingSoon5 p2p1 slotnGames2 onlineCasino1 onlineGames4 "},
        {"brevane", Json::array({"number_games", "a", "b", "c", "online_games", "online_casino"}),
         "comingSoon5 p2p1 slotnGames2 onlineCasino3 onlineGames5 "},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.wallets.dump());
        const HomeSkin& home = brandOf(c.brand).skins->stackedLobby->home;
        std::string places;
        for (const auto& [category, at] :
             GameCats::layoutGameCatBtns(home, LobbyNews(Json{{"wallets", c.wallets}}).wallets)) {
            // Places are told apart by `x` alone and counted from 1.
            const auto place = std::ranges::find(home.places, at.x, &Spot::x) - home.places.begin() + 1;
            places.append(category->button.key.substr(9)).append(std::to_string(place)).append(" ");
        }
        EXPECT_EQ(places, c.places);
    }
}

TEST(GameCats, MovesThePostersThatTheServerNamesAndShiftsTheOthers) {
    // A named poster moves to its index in the list, and the others close up. An empty or unknown
    // name moves nothing but still uses up its index, so the second name in the third case leads
    // to the second place. In the last case the fifth name sends a poster to the end, and the
    // sixth is past the five places.
    const struct {
        Json wallets;
        const char* order;  // the first letters of the posters' folders
    } cases[] = {
        {{}, "yul dia jin duo jij "},
        {Json::array({"online_games", "online_casino"}), "jin yul dia duo jij "},
        {Json::array({"main", "online_games"}), "yul jin dia duo jij "},
        {Json::array({"", "a", "b", "c", "online_casino", "online_games"}), "dia jin duo jij yul "},
    };
    const HomeSkin& home = brandOf("tamrel").skins->stackedLobby->home;
    for (const auto& c : cases) {
        // The map sorts by `x`, so the posters are read from left to right whatever order the
        // buttons come in.
        std::map<double, std::string_view> row;
        for (const auto& [category, at] :
             GameCats::layoutGameCatBtns(home, LobbyNews(Json{{"wallets", c.wallets}}).wallets))
            row[at.x] = category->poster.prefix;
        std::string order;
        for (const auto& [x, poster] : row) order.append(poster.substr(9, 3)).append(" ");
        EXPECT_EQ(order, c.order) << c.wallets;
    }
}

TEST(PersonalLobby, PollsAtOnceEvenAfterARefusalAndSortsItsGames) {
    Guest guest("lunvar_cn", {{"status", "error"}});
    guest.stage.runTicks(5);
    // The first reply is an error, yet the second request goes out within a few ticks and doesn't
    // wait for the interval.
    EXPECT_EQ(guest.asked(), 2);
    // The messages would lie above the poster and take the taps that follow.
    for (Alert* alert : all<Alert>(guest.stage.root())) alert->dispose();
    guest.stage.runTicks(2);

    const Spot poster = guest.skin().home.places[0];
    // This point is inside the picture but below its touch area. `openList` later taps the same
    // poster at a height of 80, which does open it.
    guest.tapAt({poster.x + 90, poster.y + 260});
    EXPECT_EQ(lobbyInfo.gameCat, "") << "the tassel takes no touches";

    Json lists{listed("game"), listed("unseen"), listed("number_4d")};
    // One `seq` comes as text. Compared as text, "10" would come before "9"; as numbers, 9 comes
    // first. The game with 1 has no picture and is missing from the list.
    lists[0]["seq"] = "10", lists[1]["seq"] = 1, lists[2]["seq"] = 9;
    guest.openList(lists);
    std::string shown;
    for (const auto& game : all<List<ListedGame>>(*guest.lobby).at(0)->items()) shown += game->gameid + " ";
    EXPECT_EQ(shown, "number_4d game ");
}

}  // namespace
