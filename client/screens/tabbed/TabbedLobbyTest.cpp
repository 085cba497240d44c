/*
 * Checks what the tabbed lobbies of several brands ask the server, when they ask it and what they
 * show. TabbedGuest queues replies, opens the lobby and moves the stage's clock; the tests then
 * tap tabs, lay a game over the lobby or let time pass, and compare the recorded requests or the
 * visible texts. Replies are used up in order for each action, and a request that finds none is
 * refused, so the number queued decides which poll fails. The tables of cases share one test body
 * and begin each case with a new client.
 */
#include "client/screens/tabbed/TabbedLobby.h"

#include "client/Enviroment.h"
#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/parameters/lobbyInfo.h"
#include "client/screens/tabbed/JackPotPane.h"
#include "client/screens/tabbed/NavBar.h"
#include "client/screens/tabbed/UserBar.h"
#include "client/testing/ClientForTest.h"
#include "client/widget/gameSetting.h"
#include "client/widget/lobby/GameIconItem.h"
#include "client/widget/lobby/LiveRooms.h"
#include "client/widget/Marquee.h"
#include "client/widget/wallet/WalletWindow.h"
#include "records/skins/BrandSkins.h"

#include <gtest/gtest.h>

namespace {

// `more` replaces whole top-level fields, since update doesn't merge nested ones. The balance of
// 900 differs from the 500 that TabbedGuest sets, so a test can tell whether a lobby took it from
// the reply.
Json tabbedReply(Json more = Json::object()) {
    Json reply{{"user", {{"pointa", 900}}},
               {"wallets", {"online_casino", "singleplayer_games"}},
               {"multiwallet", true},
               {"lists", Json::array()}};
    reply.update(more);
    return reply;
}

Json tabbedGame(std::string_view id, bool feature = false) {
    return {{"gameid", id}, {"status", "active"}, {"type", "singleplayer"}, {"feature", feature}};
}

// gameInfo and lobbyInfo outlive a test, and ~ClientForTest resets only `global`, so the
// constructor clears both before a lobby can read them. The replies are queued before show,
// because the first requests already go out during its ticks.
struct TabbedGuest : ClientForTest {
    // The server answers with `first`, and then `polls` times with `later`.
    explicit TabbedGuest(std::string_view brand, Json first = tabbedReply(), int polls = 9, Json later = tabbedReply())
        : ClientForTest(brand, {"game", "slot_velmoriad", "LiveGameIcon/evolution"}) {
        // With 2500 a single poll falls into the 2.6 seconds that the tests let pass.
        global.interval = 2500;
        global.credit.update({500});
        gameInfo = {};
        lobbyInfo = {};
        lobbyInfo.showLiveC = true;
        answer(std::move(first));
        for (int i = 0; i < polls; ++i) answer(later);
        show(Enviroment::brand().lobbyId);
        stage.runTicks(5);
    }

    const TabbedSkin& skin() const { return *Enviroment::brand().skins->tabbedLobby; }
    std::string action() const { return std::string(skin().requests.action); }
    void answer(Json reply) { server.answer(action(), std::move(reply)); }
    // Refused requests count too, since the server records a request before it looks for a reply.
    std::size_t asked() { return server.requests(action()).size(); }

    template <class T>
    T& one() {
        // Takes the lowest node of the kind. If there is none, at(0) throws and the test fails
        // there instead of using a bad pointer.
        return *all<T>(stage.root()).at(0);
    }
    template <class T>
    std::string words() {
        std::string shown;
        // Half-faded and empty texts are left out, and a space follows each text, so a pane with
        // the texts "6" and "22" gives "6 22 ".
        for (const Text* text : all<Text>(one<T>()))
            if (text->alpha() == 1 && !text->text().empty()) shown += text->text() + " ";
        return shown;
    }

    bool tap(Node& node) {
        const bool reached = stage.tap(node);
        stage.runTicks(5);
        return reached;
    }
    // The result of tabOf is used without a check, so `list` must have a tab.
    bool turnTo(std::string_view list) { return tap(*one<NavBar>().tabOf(list)); }
    void drag(Spot from, Spot to) {
        // The pack's pictures are one pixel in size, so half a unit is added to touch the middle
        // of one and not its corner. With `from` equal to `to` this is a plain tap.
        stage.press({from.x + 0.5, from.y + 0.5});
        stage.tick();
        stage.move({to.x + 0.5, to.y + 0.5});
        stage.tick();
        stage.release();
        stage.runTicks(5);
    }
    void openLive() {
        // A brand reaches its live rooms either by a button with a spot of its own in the skin or
        // by a tab of the NavBar.
        if (skin().live)
            drag(skin().live.at, skin().live.at);
        else
            turnTo("");
    }
    void cover(const char* type) {
        // An empty node stands in for the game, as the lobby learns what is played from gameInfo
        // alone. No tick runs here, so a test can still prepare replies before the lobby notices.
        gameInfo.gameid = "game", gameInfo.type = type, gameInfo.tableid = 12;
        nav.add("game", std::make_unique<Node>());
        nav.show("game");
    }
    void uncover() {
        nav.show(Enviroment::brand().lobbyId);
        stage.runTicks(5);
    }
};

TEST(TabbedLobby, SendsItsFirstRequestsAsItsSkinSays) {
    const struct {
        const char* brand;
        Json calls;  // the fields of each request, without those that all requests have
        // 900 means that the lobby took the balance from the first reply, 500 that it left the
        // guest's own.
        Money credit;
    } cases[] = {
        {"selkirt", {Json::object(), {{"wallet", "online_casino"}}}, 500},
        {"mirrane", {{{"type", {"feature"}}}, {{"type", "feature"}}}, 900},
        {"calvresh", Json::array({{{"type", {"feature"}}}}), 500},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.brand);
        // With no later polls prepared, a second request is refused, but it is recorded all the
        // same.
        TabbedGuest guest(c.brand, tabbedReply(), 0);
        Json calls = guest.server.requests(guest.action());
        for (Json& call : calls) call.erase("ptype"), call.erase("version");
        EXPECT_EQ(calls, c.calls);
        EXPECT_EQ(global.credit, c.credit);
    }
}

TEST(TabbedLobby, PollsForTheOpenTabOrGame) {
    using G = TabbedGuest&;
    const Json balance{{"action", "getwalletbalance"}};
    // `action` is the request that must come in the state that `act` brings about. In the live
    // rooms selkirt and calvresh ask for the wallet's balance instead of their list, while mirrane
    // keeps polling for the tab that was open before.
    const struct {
        const char *brand, *name;
        void (*act)(G);
        const char* action;
        Json fields;
    } cases[] = {
        {"selkirt", "a tab", [](G g) { g.turnTo("singleplayer_games"); }, "wlobby", {{"wallet", "singleplayer_games"}}},
        {"calvresh", "a tab", [](G g) { g.turnTo("casino"); }, "tlobby", {{"type", "casino"}}},
        {"selkirt",
         "beneath a game",
         [](G g) { g.cover("multiplayer"); },
         "mgamemeta",
         {{"wallet", "online_casino"}, {"gameid", "game"}}},
        {"quendra",
         "beneath a shared round",
         [](G g) { g.turnTo("arcade"), g.cover("syncres"); },
         "mgamemeta",
         {{"type", "arcade"}, {"gameid", "game"}, {"tableid", 12}}},
        {"selkirt", "in the live rooms", [](G g) { g.openLive(); }, "thirdparty", balance},
        {"calvresh", "in the live rooms", [](G g) { g.openLive(); }, "thirdparty", balance},
        {"mirrane", "in the live rooms", [](G g) { g.turnTo("slot"), g.openLive(); }, "tlobby", {{"type", "slot"}}},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(std::string(c.brand) + " " + c.name);
        TabbedGuest guest(c.brand);
        c.act(guest);
        // Opening the lobby and acting on it may have sent the same action already, so the poll is
        // found as a difference.
        const std::size_t before = guest.server.requests(c.action).size();
        guest.stage.runFor(2.6);
        Json fields = c.fields;
        fields.update({{"ptype", "pointa"}, {"version", "5.1.4"}});
        const auto requests = guest.server.requests(c.action);
        // This has to stop the case, because back() needs at least one request.
        ASSERT_EQ(requests.size(), before + 1);
        EXPECT_EQ(requests.back(), fields);
    }
}

TEST(TabbedLobby, PollsAtOnceWhenAnotherTabIsChosenOrAGameIsLeft) {
    // The only prepared reply goes to the first request. The second is refused and brings up a
    // message, which has to be closed before a tab can be tapped.
    TabbedGuest guest("mirrane", tabbedReply(), 0);
    guest.stage.runTicks(5);
    EXPECT_EQ(guest.asked(), 2u) << "refused";
    EXPECT_TRUE(guest.tap(*all<Button>(guest.stage.root()).back()));  // closes the message
    EXPECT_TRUE(guest.turnTo("feature"));
    EXPECT_EQ(guest.asked(), 2u) << "that is open already";
    guest.turnTo("slot");
    EXPECT_EQ(guest.asked(), 3u);

    guest.cover("singleplayer");
    // Queued before uncover, because the lobby sends its request during the ticks that uncover
    // runs.
    guest.answer(tabbedReply());
    guest.uncover();
    EXPECT_EQ(guest.asked(), 4u);
}

// The pane starts 2400 below the server's amount, but not below zero, and adds 22 at every fourth
// tick. An amount of 3000 starts at 600 and shows "6 22 " after four ticks; after 440 ticks it has
// made 110 steps, 600 + 2420 = 3020, and so passes the 3000. An amount of 1000 would start below
// zero, so it starts at 0 and the first step shows 22.
TEST(TabbedLobby, CountsItsJackpotEveryFourthTickWhileItIsShown) {
    const struct {
        const char *brand, *name;
        Json jackpot;
        int ticks;
        const char* shown;
    } cases[] = {
        {"selkirt", "nothing before the first step", 3000, 3, ""},
        {"selkirt", "2400 below, and a step", 3000, 4, "6 22 "},
        {"selkirt", "the second", "3000.56", 11, "6 44 "},
        {"selkirt", "past the server's amount", 3000, 440, "30 20 "},
        {"mirrane", "seven digits, and none below zero", 1000, 4, "0000000 22 "},
        {"calvresh", "nine digits", "2400", 50, "000000002 64 "},
        {"calvresh", "beyond 32 bits", 900'000'002'400, 4, "9000000000 22 "},
        {"calvresh", "no amount", "soon", 50, ""},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        ClientForTest brand(c.brand);
        auto& pane = brand.nav.make<JackPotPane>(Enviroment::brand().skins->tabbedLobby->jackpot);
        pane.update(LobbyNews(Json{{"jackpot", c.jackpot}}).jackpot);
        // Out of the tree the pane gets no ticks. If it counted these 30, the steps expected below
        // would be too few.
        auto covered = pane.take();
        brand.stage.runTicks(30);
        // The cast picks Node's add, which takes only a node; the Navigator's own add wants a name
        // as well.
        static_cast<Node&>(brand.nav).add(std::move(covered));
        brand.stage.runTicks(c.ticks);
        std::string shown;
        for (const Text* text : all<Text>(pane))
            if (text->alpha() == 1 && !text->text().empty()) shown += text->text() + " ";
        EXPECT_EQ(shown, c.shown);
    }
}

// The replies differ in both fields, so what is shown tells which reply was used. 102'400 starts
// the count at 100'000, shown as 1000 and the last two digits, and 702'400 at 700'000, shown as
// 7000. With the seven digits of mirrane these begin with "00010" and "00070".
TEST(TabbedLobby, TakesNoticeAndJackpotFromTheRepliesThatItsBrandUses) {
    const Json first = tabbedReply({{"notice", "|old"}, {"jackpot", 102'400}});
    const Json list = tabbedReply({{"notice", "|new"}, {"jackpot", 702'400}, {"action", "wlobby"}});
    const struct {
        const char *brand, *name;
        Json first, later;
        const char *notice, *jackpot;
    } cases[] = {
        {"selkirt", "a list brings the notice alone", first, list, "new ", "10"},
        {"selkirt", "a reply without one the jackpot", first, copyWith(list, [](Json& r) { r.erase("lists"); }), "new ",
         "70"},
        {"mirrane", "the first stay", first, list, "|old ", "00010"},
        {"mirrane", "unless that reply failed", {{"status", "error"}}, list, "|new ", "00070"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        TabbedGuest guest(c.brand, c.first, 9, c.later);
        guest.stage.runFor(3);
        EXPECT_EQ(guest.words<Marquee>(), c.notice);
        // Only the beginning is compared, because the pane goes on counting while the three
        // seconds pass.
        EXPECT_TRUE(guest.words<JackPotPane>().starts_with(c.jackpot)) << guest.words<JackPotPane>();
    }
}

TEST(TabbedLobby, CatchesUpWithTheJackpotAfterAGame) {
    for (const char* brand : {"selkirt", "mirrane"}) {
        SCOPED_TRACE(brand);
        // The amount of 102'400 comes with the first reply alone; the one other reply prepared has
        // no jackpot.
        TabbedGuest guest(brand, tabbedReply({{"jackpot", 102'400}}), 1);
        guest.cover("singleplayer");
        // Polls beneath the game use another action, for which no reply is prepared, so the lobby
        // learns no new amount in this minute.
        guest.stage.runFor(60);
        guest.answer(tabbedReply({{"jackpot", 702'400}}));
        guest.uncover();
        // Searched for anywhere in the text, since mirrane puts zeros before the digits: 702'400
        // gives 0007000 there and 7000 with selkirt.
        EXPECT_NE(guest.words<JackPotPane>().find("70"), std::string::npos) << guest.words<JackPotPane>();
    }
}

// The reply to a poll may come when a game has just opened. When the player comes back, its jackpots are lower than
// those that he has seen in the game.
TEST(TabbedLobby, ShowsNoListFromBeforeTheGameAfterIt) {
    for (const char* brand : {"selkirt", "mirrane"}) {
        SCOPED_TRACE(brand);
        const Json list = tabbedReply({{"lists", {tabbedGame("game")}}});
        TabbedGuest guest(brand, list, 9, list);
        // Kept as a reference, because the test looks at the same node while it is hidden.
        const Node& games = *guest.one<List<ListedGame>>().parent();
        EXPECT_TRUE(games.visible());
        guest.cover("singleplayer");
        guest.server.answer("mgamemeta", list);
        guest.stage.runFor(2.6);
        // Calls nav.show and not uncover, whose ticks would already bring the next list and hide
        // the moment that is tested.
        guest.nav.show(Enviroment::brand().lobbyId);
        EXPECT_FALSE(games.visible());
        guest.stage.runTicks(5);
        EXPECT_TRUE(games.visible());
    }
}

TEST(TabbedLobby, HasATabForEachWalletThatTheServerLists) {
    {
        // This guest has a block of its own because its destructor resets `global`, which would
        // take the settings away from a second guest living at the same time.
        TabbedGuest guest("pallisk", tabbedReply({{"wallets", {"number_games", "darts"}}, {"multiwallet", false}}));
        // The wallet listed first is the open one, and its tab shows no text of full alpha, so
        // only the other name is found.
        EXPECT_EQ(guest.words<NavBar>(), "darts ");
        EXPECT_EQ(lobbyInfo.gameCat, "number_games");
        EXPECT_TRUE(guest.turnTo("darts"));
        EXPECT_EQ(lobbyInfo.gameCat, "darts");
        EXPECT_FALSE(guest.tap(guest.one<UserBar>().btnWallet));
    }
    TabbedGuest guest("pallisk", tabbedReply({{"wallets", nullptr}}));
    guest.stage.runFor(2.6);
    EXPECT_EQ(guest.asked(), 3u) << "without any it goes on";
    const Spot settings = guest.skin().settings.at;
    // Pressed on the button but released far from it, which must not open the settings.
    guest.drag(settings, {480, 320});
    EXPECT_TRUE(all<gameSetting>(guest.stage.root()).empty()) << "a touch must end on the button";
    guest.drag(settings, settings);
    EXPECT_EQ(all<gameSetting>(guest.stage.root()).size(), 1u);
}

TEST(TabbedLobby, PutsBigTilesFirstAndBeginsEachWalletAtItsFirstPage) {
    // "unheard" has no picture in the guest's pack and gets no tile, so nine of the ten games
    // remain.
    Json lists{tabbedGame("game", true), tabbedGame("unheard"), tabbedGame("slot_velmoriad", true)};
    for (int i = 0; i < 7; ++i) lists.push_back(tabbedGame("slot_velmoriad"));
    TabbedGuest guest("selkirt", tabbedReply(), 1, tabbedReply({{"lists", lists}}));
    auto& games = guest.one<List<ListedGame>>();
    // The big tile takes a column and the eight small ones take four, two in each: 1 + 8 / 2 = 5,
    // which still fits on one page.
    EXPECT_EQ(games.pages(), 1) << "one big and eight small are five columns";
    EXPECT_EQ(games.items()[2]->gameid, "game");
    for (const double y : {100, 179, 340}) {  // above, between and below the rows
        // Cleared for each height, or the game opened by the last touch would pass for this one.
        guest.opened = {};
        const Spot at{guest.skin().list.at.x + 80, guest.skin().list.at.y + 15 + y};
        guest.drag(at, at);
        EXPECT_EQ(guest.opened.gameID, "slot_velmoriad") << y;
    }

    // A tenth tile needs a sixth column and with it a second page.
    lists.push_back(tabbedGame("game"));
    // One reply for each of the two polls below and one for the change of wallet. The change after
    // that finds none left.
    for (int i = 0; i < 3; ++i) guest.answer(tabbedReply({{"lists", lists}}));
    guest.stage.runFor(2.6);
    games.scrollTo(1);
    guest.stage.runFor(2.6);
    EXPECT_EQ(games.page(), 1) << "a refresh keeps the page";
    guest.turnTo("singleplayer_games");
    EXPECT_EQ(games.page(), 0);

    guest.turnTo("online_casino");                                    // refused
    EXPECT_TRUE(guest.tap(*all<Button>(guest.stage.root()).back()));  // closes the message
    // The refused request brought no games for the wallet now open, so the tiles still belong to
    // the one before and must not react.
    EXPECT_FALSE(guest.tap(*games.row(0))) << "it isn't paid from the open wallet";
}

TEST(TabbedLobby, ListsThePlatformsThatItsBrandKnows) {
    const Json list{{{"code", "evolution"}, {"status", "active"}},
                    {{"code", "ag"}, {"status", "inactive"}},
                    {{"code", "allbet"}, {"status", "maintainance"}}};
    // "ag" is dropped as inactive, calvresh leaves out evolution as well, and the server's
    // "maintainance" comes out as "maintenance".
    for (const auto& [brand, wanted] :
         {std::pair{"mirrane", "evolution active allbet maintenance "}, {"calvresh", "allbet maintenance "}}) {
        TabbedGuest guest(brand);
        for (int i = 0; i < 2; ++i) guest.server.answer("thirdparty", {{"response", {{"list", list}}}});
        guest.openLive();
        std::string shown;
        for (const auto& room : guest.one<List<Platform>>().items()) shown += room->code + " " + room->status + " ";
        EXPECT_EQ(shown, wanted);
    }
}

TEST(TabbedLobby, FlashesTheLiveTabFiveSecondsAfterTheLastChangeOfTabs) {
    TabbedGuest guest("mirrane");
    Clip& flash = *all<Clip>(guest.one<NavBar>()).at(0);
    int passes = 0;
    // A pass of the clip is short, as the test pack gives it two frames, so each flash counts as
    // one completion.
    flash.complete.connect(guest.stage.scope(), [&] { ++passes; });
    guest.stage.runFor(3);
    EXPECT_EQ(passes, 1);
    guest.turnTo("slot"), guest.turnTo("casino");
    // Counted from the last of the two changes, 4.8 seconds are just short of five; the next
    // second goes beyond them.
    guest.stage.runFor(4.8);
    EXPECT_EQ(passes, 1);
    guest.stage.runFor(1);
    EXPECT_EQ(passes, 2);
    guest.openLive();
    guest.stage.runFor(6);
    EXPECT_EQ(passes, 2);
    EXPECT_FALSE(flash.visible());
}

TEST(TabbedLobby, RepeatsAHeldStepOfTheWalletsEverySixthTick) {
    TabbedGuest guest("mirrane");
    const Json list{{"main", {{"balance", 5000}, {"order", 1}}}, {"hall", {{"balance", 0}, {"order", 2}}}};
    for (int i = 0; i < 2; ++i) guest.server.answer("thirdparty", {{"response", {{"list", list}}}});
    guest.openLive();
    auto& window = guest.one<WalletWindow>();
    const Rect more = window.rightBtn->bounds(guest.stage.root());
    // The amounts add up over the three presses. Two ticks make a single step of 100; 31 ticks
    // hold five whole sixes, so five steps lead to 600; four ticks add one more step for 700.
    for (const auto& [ticks, amount] : {std::pair{2, 100}, {31, 600}, {4, 700}}) {
        guest.stage.press({more.x + more.width / 2, more.y + more.height / 2});
        guest.stage.runTicks(ticks);
        guest.stage.release();
        guest.stage.runTicks(10);
        EXPECT_EQ(window.transferSL->value(), amount) << ticks;
    }
}

}  // namespace
