/*
 * Drives the client tick by tick against a scripted server. Player opens a brand's lobby with a
 * queued first reply; the tests then queue further replies, tap nodes or run the clock, and look
 * at the node tree or at globals such as `global` and `gameInfo`. Replies are used in the order in
 * which they were queued, so a test queues them before it runs the ticks in which the polls fall.
 */
#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/parameters/lobbyInfo.h"
#include "client/testing/ClientForTest.h"
#include "client/widget/lobby/gameIcon.h"
#include "client/widget/lobby/multiGamesRoom.h"
#include "client/widget/noticePane.h"
#include "client/widget/PictureButton.h"
#include "engine/ui/Alert.h"

#include <gtest/gtest.h>

namespace {

constexpr int second = ticksPerSecond;

// Amounts are in hundredths, so the jackpot of 600 stands for 6.00. The multiplier is there for
// EntersAGameByItsType to find in `gameInfo`.
Json game(std::string_view id, std::string_view status = "active", std::string_view type = "singleplayer") {
    return {{"gameid", id}, {"status", status}, {"type", type}, {"multiplier", 3}, {"progjp", {{"b", 600}}}};
}

// The notice comes wrapped in blanks, bars and quotation marks, of which `Hello | you` remains;
// the bar inside the text must survive.
Json reply(Money balance = 500, Json slots = Json::array()) {
    return {{"user", {{"pointa", balance}}},
            {"notice", " |\"Hello | you\"| "},
            {"transaction", {{"type", "none"}}},
            {"singleplayer", {{"lobby_jackpot", 1000}, {"games", {{"slot", slots}}}}}};
}

std::vector<std::string> names(int count) {
    std::vector<std::string> all;
    for (int i = 0; i < count; ++i) all.push_back("game" + std::to_string(i));
    return all;
}

Json fourteenGames() {
    Json slots = Json::array();
    for (const std::string& name : names(14)) slots.push_back(game(name));
    return slots;
}

struct Player : ClientForTest {
    explicit Player(std::string_view brand = "tolvane_my_kiosk", Json slots = Json::array(), int interval = 1000)
        : ClientForTest(brand, names(14)) {
        // Both this and the reply must be set before show, which leads to the first request.
        global.interval = interval;
        server.answer("mlobby", reply(500, std::move(slots)));
        lobby = &show(Enviroment::brand().lobbyId);
    }

    void openSlots() { tap(*all<Button>(*lobby).at(2)); }
    void tap(Node& node) {
        EXPECT_TRUE(stage.tap(node));
        stage.runTicks(3);
    }
    List<GameItem>& gameList() { return *all<List<GameItem>>(*lobby).at(0); }
    // The first request, which builds the lobby, uses the same action but isn't a poll.
    int polls() { return int(server.requests("mlobby").size()) - 1; }

    Node* lobby;
};

TEST(TileLobby, ListsPlayableGamesFirstAndNoGameWithoutAPicture) {
    // `game0` and `game2` can't be played and move to the end; `unheard` has no picture and is
    // left out.
    Player player("tolvane_my_kiosk", {game("game0", "maintenance"), game("game1"), game("unheard"),
                                       game("game2", "comingsoon"), game("game3")});
    player.openSlots();
    std::string shown;
    for (const auto& item : player.gameList().items()) shown += item->gameid + " ";
    EXPECT_EQ(shown, "game1 game3 game0 game2 ");
    EXPECT_EQ(global.notice, "Hello | you");
}

TEST(TileLobby, ShowsTheNewestJackpotsWhenACategoryIsOpenedAgain) {
    Player player("tolvane_my_kiosk", {game("game0")});
    player.openSlots();
    // With the category closed, the poll below finds no open list to feed.
    player.tap(*all<PictureButton>(*player.lobby).back());
    Json grown = game("game0");
    grown["progjp"]["b"] = 90'000;
    player.server.answer("mlobby", reply(500, {grown}));
    player.stage.runTicks(second + 5);
    player.openSlots();
    // The whole new amount is there within three ticks, without counting up from 6.00.
    EXPECT_EQ(all<Text>(*player.gameList().row(0)).back()->text(), "900.00");
}

// A tap on a category brings up the list of its games, and the first game may lie beneath the same finger.
TEST(TileLobby, EntersNoGameForFurtherTapsOnItsCategory) {
    Player player("tolvane_my_kiosk", fourteenGames());
    // Measured now, because the first tap hides the tile.
    const Rect kind = all<Button>(*player.lobby).at(2)->bounds(player.stage.root());
    // The taps fall at 0, 0.3, 0.6 and 1.1 seconds. The first opens the category, the next two
    // come too soon, and the last, after a rest of 0.5, enters a game.
    constexpr struct {
        const char* entered;
        double rest;  // seconds until the next tap
    } taps[] = {{"", 0.3}, {"", 0.3}, {"", 0.5}, {"game0", 0.3}};
    for (const auto& [entered, rest] : taps) {
        player.stage.press({kind.x + kind.width / 2, kind.y + kind.height / 2});
        player.stage.release();
        player.stage.runFor(rest);
        // Compares only whether a game was entered, not which.
        EXPECT_EQ(player.opened.gameID.empty(), !*entered);
    }
}

TEST(TileLobby, HidesTheArrowThatLeadsBeyondTheList) {
    Player player("tolvane_my_kiosk", fourteenGames());
    player.openSlots();

    const auto buttons = all<PictureButton>(*player.lobby);
    PictureButton& left = *buttons.at(1);
    PictureButton& right = *buttons.at(2);
    EXPECT_EQ(player.gameList().pages(), 3);
    // Page 0 has no left arrow and page 2, the last, no right one.
    const struct {
        PictureButton* arrow;
        int page;
        bool left, right;
    } taps[] = {{&right, 1, true, true}, {&right, 2, true, false}, {&left, 1, true, true}, {&left, 0, false, true}};
    for (const auto& tap : taps) {
        player.tap(*tap.arrow);
        player.stage.runTicks(second + 5);
        EXPECT_EQ(player.gameList().page(), tap.page);
        EXPECT_EQ(left.visible(), tap.left);
        EXPECT_EQ(right.visible(), tap.right);
    }

    // Leaves the list on its last page, so that a page kept by mistake would show after reopening.
    for (PictureButton* arrow : {&right, &right}) {
        player.tap(*arrow);
        player.stage.runTicks(second + 5);
    }
    player.tap(*buttons.back());
    player.openSlots();
    EXPECT_FALSE(left.visible()) << "the next list begins with its first page";
    EXPECT_TRUE(right.visible());
}

TEST(TileLobby, TurnsAPageForEachTapOnAnArrowHoweverQuick) {
    for (const int taps : {1, 2, 4}) {
        SCOPED_TRACE(taps);
        Player player("tolvane_my_kiosk", fourteenGames());
        player.openSlots();
        const Rect arrow = all<PictureButton>(*player.lobby).at(2)->bounds(player.stage.root());
        for (int i = 0; i < taps; ++i) {
            player.stage.press({arrow.x + arrow.width / 2, arrow.y + arrow.height / 2});
            player.stage.release();
            player.stage.runFor(0.15);
        }
        player.stage.runFor(1);
        // Two taps reach the last page. With four, the last two land where the arrow was, and must
        // neither turn a page nor enter a game.
        EXPECT_EQ(player.gameList().page(), std::min(taps, 2));
        EXPECT_EQ(player.opened.gameID, "") << "the arrow has gone from beneath his finger";
    }
}

TEST(TileLobby, EntersTheGameThatIsTouchedWhileThePageTurns) {
    for (const double after : {0.1, 0.4, 0.8}) {
        SCOPED_TRACE(after);
        Player player("tolvane_my_kiosk", fourteenGames());
        player.openSlots();
        EXPECT_TRUE(player.stage.tap(*all<PictureButton>(*player.lobby).at(2)));
        player.stage.runFor(after);
        // The tiles move beneath a fixed point. `touched` is the tile there when the finger comes
        // down, and stays empty if it falls between tiles; then no game may open.
        const Point finger{480, 250};
        std::string touched;
        for (int i = 0; i < 14; ++i)
            if (const ListRow* tile = player.gameList().row(i);
                tile && tile->bounds(player.stage.root()).contains(finger))
                touched = "game" + std::to_string(i);
        player.stage.press(finger);
        // The page may move on during this time, yet the tile that was pressed counts, not the one
        // there at the release.
        player.stage.runFor(0.1);
        player.stage.release();
        player.stage.runTicks(3);
        EXPECT_EQ(player.opened.gameID, touched);
    }
}

TEST(TileLobby, EntersAGameByItsType) {
    const struct {
        const char *status, *type, *opened;
        int choosers;
    } cases[] = {{"active", "singleplayer", "game0", 0},
                 {"active", "multiplayer", "", 1},
                 {"active", "syncres", "", 1},
                 {"active", "unheard", "", 0},
                 {"maintenance", "singleplayer", "", 0}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.status + std::string(" ") + c.type);
        // `gameInfo` is global. Without this, the multiplier 3 of the first case would still be
        // there in the next.
        gameInfo = {};
        Player player("tolvane_my_kiosk", {game("game0", c.status, c.type)});
        player.server.answer("mgametable", Json::object());
        player.openSlots();
        player.tap(*player.gameList().row(0));
        EXPECT_EQ(player.opened.gameID, c.opened);
        EXPECT_EQ(gameInfo.gameid, c.opened);
        EXPECT_EQ(gameInfo.multiplier, *c.opened ? 3 : 0);
        EXPECT_EQ(int(all<multiGamesRoom>(*player.lobby).size()), c.choosers);
    }
}

struct PollSituation {
    const char* name;
    std::function<void(Player&)> act;  // what happens before three polls are due
    int polls;
    Money credit;  // the balance that is shown; the polls state 900
    std::size_t messages = 0;
};

void cover(Player& player) {
    player.nav.add("game", std::make_unique<Node>());
    player.nav.show("game");
}

const PollSituation pollSituations[] = {
    {"the lobby is shown", [](Player&) {}, 3, 900},
    {"a game covers it", cover, 3, 900},
    {"the lottery is open", [](Player&) { lobbyInfo.needUpdateLobby = false; }, 0, 500},
    {"a refusal is no end",
     [](Player& p) {
         // Queued ahead of the three replies that state 900, so the first poll is refused and the
         // next two succeed.
         p.server.answer("mlobby", {{"status", "error"}});
     },
     3, 900},
    {"the session has ended",
     [](Player& p) {
         // The first poll ends everything: the balance stays at 500, one message appears, and no
         // second poll follows.
         p.server.answer("mlobby", {{"status", "critical"}});
     },
     1, 500, 1},
};

TEST(TileLobby, PollsExceptInTheLotteryOrAfterTheSessionsEnd) {
    for (const PollSituation& situation : pollSituations) {
        SCOPED_TRACE(situation.name);
        Player player;
        situation.act(player);
        for (int i = 0; i < 3; ++i) player.server.answer("mlobby", reply(900));
        player.stage.runTicks(3 * second + 5);
        EXPECT_EQ(player.polls(), situation.polls);
        EXPECT_EQ(global.credit, situation.credit);
        EXPECT_EQ(all<Alert>(player.stage.root()).size(), situation.messages);
    }
}

TEST(TileLobby, PlaysItsMusicWhileItIsShown) {
    const auto plays = [](const char* name) { return assets.soundManager.isBgSndPlaying(name); };
    Player player;
    EXPECT_TRUE(plays("lobby_music1") || plays("lobby_music2"));
    cover(player);
    player.stage.runTicks(5);
    EXPECT_FALSE(plays("lobby_music1") || plays("lobby_music2"));
    player.nav.show(Enviroment::brand().lobbyId);
    EXPECT_TRUE(plays("lobby_music1")) << "from the beginning";
}

TEST(TileLobby, RepeatsItsNoticeOnceTheTextHasLeftTheStage) {
    // The long interval keeps polls out of the test.
    Player player("tolvane_my_kiosk", Json::array(), 100'000);
    const Text& notice = *all<Text>(*all<Marquee>(*player.lobby).at(0)).at(0);
    const auto left = [&] { return notice.toStage({}).x; };
    double leftmost = left();
    // Runs until the text jumps back to the right. Its right edge must by then have reached x = 0,
    // give or take 4, and the next run begins at 960.
    for (player.stage.tick(); left() < leftmost; player.stage.tick()) leftmost = left();
    EXPECT_NEAR(leftmost + notice.width(), 0, 4);
    EXPECT_EQ(left(), 960);
}

TEST(TileLobby, ShowsTheNoticesFrameOnlyWhileItsTextRuns) {
    for (const auto& [brand, goesEmpty] : {std::pair{"tolvane_my_kiosk", true}, {"morvath", false}}) {
        SCOPED_TRACE(brand);
        Player player(brand, Json::array(), 100'000);
        noticePane& pane = *all<noticePane>(*player.lobby).at(0);
        const Image& frame = *all<Image>(pane).at(0);
        const Marquee& notice = *all<Marquee>(pane).at(0);
        // The lowest opacity in twelve seconds. It reaches 0 if the frame fades out between two
        // runs, which it must do for the first brand but not for the second.
        double faintest = 1;
        for (int tick = 0; tick < 12 * second; ++tick) {
            player.stage.tick();
            if (notice.distanceToWindow() == 0) { ASSERT_EQ(frame.alpha(), 1) << tick; }
            faintest = std::min(faintest, frame.alpha());
        }
        EXPECT_EQ(faintest == 0, goesEmpty) << "between two runs that follow each other at once it stays";
    }
}

TEST(TileLobby, PollsAtMostOnceASecond) {
    // An interval of 0 asks for no pause at all, yet two seconds bring just two polls.
    Player player("tolvane_my_kiosk", Json::array(), 0);
    player.stage.runTicks(2 * second + 5);
    EXPECT_EQ(player.polls(), 2);
}

TEST(TileLobby, KeepsABalanceThatIsNewerThanItsPoll) {
    Player player;
    player.server.answer("mlobby", reply(900));
    for (int i = 0; i < second + 5; ++i) {
        // As if a game's reply stated a balance in every tick, so that one comes between a poll and its reply.
        global.credit.update({700});
        player.stage.tick();
    }
    // Makes sure that a poll was sent, without which 700 would prove nothing.
    EXPECT_EQ(player.polls(), 1);
    EXPECT_EQ(global.credit, 700);
}

TEST(TileLobby, AnnouncesEachTopUp) {
    Player player;
    // Two equal top-ups in successive replies are two events, so each gets its own message.
    for (int i = 0; i < 2; ++i) {
        Json news = reply();
        news["transaction"] = {{"type", "topup"}, {"amount", 12345}};
        player.server.answer("mlobby", news);
    }
    player.stage.runTicks(2 * second + 5);
    const auto alerts = all<Alert>(player.stage.root());
    ASSERT_EQ(alerts.size(), 2u);
    EXPECT_EQ(alerts[0]->words().message, "123.45 topupsuccessful!");
}

TEST(TileLobby, RequestsTheBalanceAtOnceIfATopUpMayBeMissing) {
    Player player;
    Json news = reply(900);
    news["transaction"] = {{"type", "topup"}, {"amount", 200}};
    for (const Json& next : {news, reply(900)}) player.server.answer("mlobby", next);
    // Ends with the first message, and with it the updates to 700. The poll's 900 was older than
    // these and was dropped, although it may have held the top-up. The five ticks that follow are
    // far fewer than a poll's interval, so the 900 can only come from a request sent at once.
    for (int ticks = 0; ticks < 2 * second && all<Alert>(player.stage.root()).empty(); ++ticks) {
        // As if a game's reply stated a balance in every tick, so that one comes between a poll and its reply.
        global.credit.update({700});
        player.stage.tick();
    }
    player.stage.runTicks(5);
    EXPECT_EQ(global.credit, 900);
}

}  // namespace
