// Tests the client against its operator, from the start to logging out, with everything that can go wrong between them.
#include "client/assets.h"
#include "client/global.h"
#include "client/manager/apiManager.h"
#include "client/parameters/gameInfo.h"
#include "client/screens/multiplayer/ServerTable.h"
#include "client/widget/bonus/TokenBonus.h"
#include "client/widget/bonus/TreasureMultiBoxBonus.h"
#include "client/widget/ClipButton.h"
#include "client/widget/lobby/enterGame.h"
#include "client/widget/lobby/GameIconItem.h"
#include "client/widget/lobby/LiveRooms.h"
#include "client/widget/lobby/RoomsPanel.h"
#include "client/widget/lobby/TableDirectory.h"
#include "client/widget/messages.h"
#include "client/widget/slot/ControlBar.h"
#include "client/widget/slot/GuidePager.h"
#include "client/widget/wallet/WalletWindow.h"
#include "engine/device/Device.h"
#include "engine/storage/Store.h"
#include "engine/ui/Navigator.h"
#include "media/packs/files.h"
#include "media/packs/Sheet.h"
#include "records/Brand.h"
#include "records/catalogue.h"
#include "records/Packs.h"
#include "records/skins/BrandSkins.h"
#include "tour/poker/PokerPlayer.h"
#include "tour/reading.h"
#include "tour/tiles.h"
#include "tour/World.h"

#include <gtest/gtest.h>
#include <algorithm>
#include <atomic>

using namespace std::chrono_literals;
using standin::Drop;
using standin::Script;

namespace {

// The tests below name this brand's screens, `lobby_tolvane` and `login_tolvane`, so another brand
// here needs other names there.
constexpr const char* brand = "tolvane_my_kiosk";

// A player who has already reached the lobby when the test begins. `stage` stands before `world`
// because members are made in this order and the world is given the stage. A constructor can't use
// ASSERT, so a failed login is reported but the test still runs on.
struct Guest {
    Stage stage;
    World world;

    explicit Guest(std::string_view brandId) : world(stage, brandId, World::Media::blank) {
        EXPECT_TRUE(world.enterLobby());
    }
};

// Lets a test use `stage` and `world` directly. GoogleTest makes a new fixture for each test, so
// each begins with its own login.
struct PlayerTest : testing::Test, Guest {
    PlayerTest() : Guest(brand) {}
};

// One thing that goes wrong, and where it leaves the player. Empty `words` mean that no particular
// words are expected.
struct Trouble {
    const char* name;
    Script script;
    const char* screen;  // where the player is afterwards
    const char* words;   // the words that the player reads there
};

// The first five rows are troubles of the connection or of the reply's form, and the player gets
// into the lobby in spite of them. The other rows leave him at the login with a reason. The
// 200,000 brackets would exhaust the stack of a parser that calls itself for each level.
const Trouble atLogin[] = {
    {"a slow answer", {.action = "login", .delay = 8s}, "lobby_tolvane", "Mira"},
    {"a connection that breaks before the reply",
     {.action = "login", .drop = Drop::unanswered},
     "lobby_tolvane",
     "Mira"},
    {"half a reply", {.action = "login", .drop = Drop::halfway}, "lobby_tolvane", "Mira"},
    {"a reply that isn't one", {.action = "login", .body = "<html>"}, "lobby_tolvane", "Mira"},
    {"a reply that is nested too deeply",
     {.action = "login",
      .body = R"({"status":"ok","user":)" + std::string(200'000, '[') + std::string(200'000, ']') + "}"},
     "lobby_tolvane",
     "Mira"},
    {"a refusal", {.action = "login", .status = "error", .error = "invalid_user"}, "login_tolvane", "incorrect"},
    {"an old client", {.action = "login", .status = "version"}, "login_tolvane", "Version Invalid!"},
    {"a refusal without a reason", {.action = "login", .status = "error"}, "login_tolvane", "Unexpected error"},
    {"a refused lobby",
     {.action = "mlobby", .status = "error", .error = "system_maintenance"},
     "login_tolvane",
     "maintenance"},
    {"a pack that can't be had", {.module = "packs", .times = 9, .body = "no zip"}, "login_tolvane", "Loading failed"},
};

// Each row gets a stage and a world of its own, so no session or message of one row reaches the
// next.
TEST(Session, LogsInDespiteTroubleOrSaysWhyNot) {
    for (const Trouble& trouble : atLogin) {
        SCOPED_TRACE(trouble.name);
        Stage stage;
        World world(stage, brand, World::Media::blank);
        // The script has to be in place before the login sends its first request.
        world.server.follow(trouble.script);
        world.login("mira", "mira888");
        world.run(20);
        EXPECT_EQ(world.screen(), trouble.screen);
        EXPECT_TRUE(world.sees(trouble.words));
    }
}

// The last row delays nine replies, so that requests sent again stay unanswered too. A delay of 8
// s, in contrast, is short enough for the game to open.
const Trouble atEntry[] = {
    {"a pack that can't be had", {.module = "packs", .body = "no zip"}, "lobby_tolvane", "Loading failed"},
    {"a slow answer", {.action = "initslot", .delay = 8s}, "slot_velmoriad", ""},
    {"a connection that breaks before the reply",
     {.action = "initslot", .drop = Drop::unanswered},
     "slot_velmoriad",
     ""},
    {"a refusal",
     {.action = "initslot", .status = "error", .error = "game_maintenance"},
     "lobby_tolvane",
     "maintenance"},
    {"no answer at all", {.action = "initslot", .times = 9, .delay = 60s}, "lobby_tolvane", "No answer"},
};

// One player goes through all the rows, so each round has to end in the lobby with no message left
// open.
TEST_F(PlayerTest, EntersAGameOrReadsWhyNot) {
    for (const Trouble& trouble : atEntry) {
        SCOPED_TRACE(trouble.name);
        world.server.follow(trouble.script);
        EXPECT_TRUE(enterByTile(world, "slot_velmoriad"));
        // Long enough for the client to give up on a server that doesn't answer. PopUpPlayer
        // counts on the same 35 s.
        world.run(35);
        EXPECT_EQ(world.screen(), trouble.screen);
        EXPECT_TRUE(!*trouble.words || world.sees(trouble.words));
        EXPECT_FALSE(world.sees("...")) << "it goes on loading";
        // A failed entry leaves a message to confirm in the lobby. After a successful one he
        // leaves the game by its own button.
        EXPECT_TRUE(world.screen() == "lobby_tolvane" ? world.tap("OK") : world.tapPicture("btn_back"));
        EXPECT_EQ(world.screen(), "lobby_tolvane");
    }
}

// Nobody could bet there.
TEST(Session, EntersNoGameWithoutStakes) {
    // Alters the replies that carry a `game` object and lets the others pass as they are.
    const auto withoutStakes = [](Json& reply) {
        if (const auto game = reply.find("game"); game != reply.end() && game->is_object()) game->erase("stakes");
    };
    // Between them these two brands are asked about the catalogue, and each game is tried only in
    // the brand that lists it.
    for (const char* listing : {brand, "harnock"}) {
        Guest he(listing);
        const std::string lobby = he.world.screen();
        // The number of times only has to outlast the loop, since this one script serves all the
        // games of the brand.
        he.world.server.follow({.times = 1000, .edit = withoutStakes});
        for (const GameRecord& game : catalogue()) {
            // Games with a FourDSkin or a MultiplayerSpec are left out, because they aren't
            // expected to be refused for want of stakes.
            const bool asksForStakes = !std::holds_alternative<const fourd::FourDSkin*>(game.spec) &&
                                       !std::holds_alternative<const multiplayer::MultiplayerSpec*>(game.spec);
            if (!asksForStakes || brandListing(game.id) != listing) continue;
            SCOPED_TRACE(game.id);
            EXPECT_TRUE(enterByTile(he.world, game.id));
            he.world.run(5);
            EXPECT_EQ(he.world.screen(), lobby);
            // Confirming the message also clears the way to the next tile.
            EXPECT_TRUE(he.world.tap("OK"));
        }
    }
}

TEST_F(PlayerTest, CannotEnterAnUnknownGame) {
    // The second id ends in the name of a real game. It has to be refused as a whole, not followed
    // like a path to that game. No tile leads to either id, so the test calls enterGame itself.
    for (const char* id : {"slot_unheard", "../../../../slot_velmoriad"}) {
        enterGame({.gameid = id, .status = "active", .type = "singleplayer", .multiplier = 1}, {});
        world.run(0.5);
        EXPECT_EQ(world.screen(), "lobby_tolvane");
        EXPECT_TRUE(world.sees("not open yet")) << id;
        EXPECT_TRUE(world.tap("OK"));
    }
}

// The archive can be opened and its first picture is whole, but the second lacks its last 8 bytes.
// The damage therefore shows only when the pictures are read, after the download has seemed to
// succeed.
TEST_F(PlayerTest, DownloadsADamagedPackAgain) {
    const auto whole = folders::storage() / "whole.webp", cut = folders::storage() / "cut.webp";
    const auto archive = folders::storage() / "damaged.zip";
    const std::string picture = Sheet({40, 40}, 1).webp();
    writeFile(whole, picture);
    writeFile(cut, picture.substr(0, picture.size() - 8));
    writeArchive(archive, {whole, cut});
    world.server.follow({.module = "packs", .body = contentOf(archive)});

    EXPECT_TRUE(enterByTile(world, "slot_velmoriad"));
    world.run(5);
    EXPECT_EQ(world.screen(), "lobby_tolvane");
    EXPECT_TRUE(world.sees("Loading failed"));
    EXPECT_TRUE(world.tap("OK"));

    // The script has been used up by the first try, so the server now sends the real pack. The
    // game opens only if the client asks for it again instead of keeping the damaged copy.
    EXPECT_TRUE(enterByTile(world, "slot_velmoriad"));
    world.run(5);
    EXPECT_EQ(world.screen(), "slot_velmoriad");
}

// If the client ends while it loads a pack, it must download that pack again at the next start: a damaged pack would
// otherwise end the client at every start.
TEST_F(PlayerTest, DownloadsAPackAgainThatWasNeverLoaded) {
    // Names the same pack that the client will ask for, so that the test can watch for its local
    // file.
    const Pack pack = packFor(PackKind::Singleplayer, "slot_velmoriad", brand, "android", "eng");
    world.server.follow({.module = "packs", .delay = 2s});
    EXPECT_TRUE(enterByTile(world, "slot_velmoriad"));
    // The client is restarted as soon as the file exists, which is after the download and before
    // the pack has been loaded.
    ASSERT_TRUE(world.runUntil([&] { return std::filesystem::exists(folders::storage() / pack.local); }, 5));
    world.restart();
    ASSERT_TRUE(world.runUntil([&] { return world.screen() == "lobby_tolvane"; }, 30));
    world.run(0.5);
    // This reply shows whether the client asks at all. If it used the file from before the
    // restart, the game would open and no failure would be read.
    world.server.follow({.module = "packs", .body = "no zip"});
    EXPECT_TRUE(enterByTile(world, "slot_velmoriad"));
    world.run(5);
    EXPECT_TRUE(world.sees("Loading failed"));
}

TEST(Session, PollsOftenEnoughWhateverIntervalTheServerSends) {
    Stage stage;
    World world(stage, "tolvane_my_kiosk", World::Media::blank);
    // The number doesn't fit into 32 bits, and as milliseconds it would mean more than 3,000 years
    // between two polls. The top-up has to show within 40 s all the same.
    world.server.follow({.action = "login", .edit = [](Json& reply) { reply["interval"] = 99'999'999'999'999; }});
    ASSERT_TRUE(world.enterLobby());
    world.server.transact("mira", {"topup", 5000});
    EXPECT_TRUE(world.runUntil(
        [&] { return world.balanceShown() == world.written(world.server.ledger().balance("player mira")); }, 40));
}

// On a slow connection a game's pack takes minutes, and its first reply half a minute.
TEST_F(PlayerTest, MayGoBackInsteadOfWaitingForAGame) {
    const auto back = [&] { return world.sees(langTranslate("back")); };
    // The first script holds up the download and the second the game's first reply, so BACK is
    // tried in both stages of the entry.
    for (const Script& slow : {Script{.module = "packs", .delay = 60s}, Script{.action = "initslot", .delay = 60s}}) {
        SCOPED_TRACE(slow.action);
        world.server.follow(slow);
        EXPECT_TRUE(enterByTile(world, "slot_velmoriad"));
        world.run(3);
        // BACK is expected between 3 and 8 s after the tap: not so early that it flashes up at
        // each entry, and not so late that he feels stuck.
        EXPECT_FALSE(back()) << "most games have opened by then";
        ASSERT_TRUE(world.runUntil(back, 5));
        // A control that has just appeared ignores taps for a moment.
        world.run(0.5);
        EXPECT_TRUE(world.tap(langTranslate("back")));
        world.run(1);
        EXPECT_EQ(world.screen(), "lobby_tolvane");
        EXPECT_FALSE(world.sees("OK")) << "nothing has failed";
    }
    // After two entries that were given up, the same game still has to open, so neither may leave
    // a lock or a half-finished request in the way.
    EXPECT_TRUE(enterByTile(world, "slot_velmoriad"));
    EXPECT_TRUE(world.runUntil([&] { return world.screen() == "slot_velmoriad"; }, 5));
}

// Login, lobby, game, lobby and logout, with one reply that comes late and one that is lost.
TEST(Session, PlaysAndLogsOutInEveryBrandWithTiles) {
    for (const Brand& each : brands()) {
        if (!each.skins->tileLobby) continue;
        SCOPED_TRACE(each.id);
        const TileLobbySkin& skin = *each.skins->tileLobby;
        // Waits for a screen, and then half a second more so that its controls take taps. The
        // result tells whether the screen came, not whether the pause passed.
        const auto reaches = [](World& world, std::string_view screen) {
            const bool there = world.runUntil([&] { return world.screen() == screen; }, 30);
            world.run(0.5);
            return there;
        };
        Stage stage;
        World world(stage, each.id, World::Media::blank);
        // Both scripts are given at once, because each waits for its own action: the first serves
        // the login, the second the entry into the game.
        world.server.follow({.action = "login", .delay = 8s});
        world.server.follow({.action = "initslot", .drop = Drop::unanswered});
        world.login("mira", "mira888");
        ASSERT_TRUE(reaches(world, each.lobbyId));
        EXPECT_TRUE(world.sees("Mira"));

        // Kept to compare the node itself. A lobby that was built anew would have the same name
        // but another address.
        Node* const lobby = global.lobbyNav->shownScreen();
        EXPECT_TRUE(enterByTile(world, "slot_velmoriad"));
        ASSERT_TRUE(reaches(world, "slot_velmoriad"));
        EXPECT_TRUE(world.tapPicture(each.skins->header->back.up.key));
        EXPECT_EQ(global.lobbyNav->shownScreen(), lobby) << "it was kept";
        EXPECT_FALSE(global.lobbyNav->has("slot_velmoriad"));

        EXPECT_TRUE(world.tapPicture(skin.settings.up.key));
        EXPECT_TRUE(world.tapPicture(each.skins->settings->logOut.up.key));
        ASSERT_TRUE(reaches(world, each.loginId));
        // Logging out gives up the lobby's screen and pictures, returns to the brand's language,
        // and forgets the session and the password. Only the name stays.
        EXPECT_FALSE(global.lobbyNav->has(each.lobbyId));
        EXPECT_FALSE(assets.lobbyAssetsManager.has("gameType_slot"));
        EXPECT_EQ(global.lang, each.lang);
        EXPECT_EQ(global.sessionKey, "");
        EXPECT_EQ(secrets::get("password"), std::nullopt);
        EXPECT_EQ(Store::named("localData").text("type"), std::nullopt);
        EXPECT_EQ(Store::named("localData").text("username"), "mira") << "the form still knows him";
    }
}

// Another application may hand over a session on any screen.
TEST(Session, ChangesToASessionFromAnotherApplication) {
    // `screen` is where the player is when the session arrives, and `game` the one he enters
    // first, if any. The delays of 8 s hold him at the login and at the preloading long enough to
    // be met there.
    const struct {
        const char *screen, *game;
        Script script;
    } moments[] = {
        {"login_harnock", "", {.action = "login", .delay = 8s}},
        {"preloading", "", {.module = "packs", .delay = 8s}},
        {"lobby_harnock", "", {}},
        {"slot_velmoriad", "slot_velmoriad", {}},
    };
    for (const auto& moment : moments) {
        SCOPED_TRACE(moment.screen);
        Stage stage;
        World world(stage, "harnock", World::Media::blank);
        world.server.follow(moment.script);
        world.login("mira", "mira888");
        if (*moment.game) {
            // The condition taps by itself: it is tried again until the category is there, and the
            // first tap that succeeds ends the wait.
            world.runUntil([&] { return world.tapPicture("gameType_slot"); }, 10);
            EXPECT_TRUE(enterByTile(world, moment.game));
        }
        ASSERT_TRUE(world.runUntil([&] { return world.screen() == moment.screen; }, 10));
        // Leaves two traces of the first player, news of a top-up and an open message. Neither may
        // still be seen once the second player has taken over.
        world.server.transact("mira", {.type = "topup", .amount = 12345});
        world.run(6);
        showMessage("", "ticket 100001");

        device::launched("sessionKey=" + world.server.openSession("linh") + "&lang=vi");
        world.run(20);
        EXPECT_EQ(world.screen(), "lobby_harnock");
        EXPECT_TRUE(world.sees("Linh"));
        EXPECT_EQ(global.lang, "vi");
        EXPECT_FALSE(global.lobbyNav->has("slot_velmoriad"));
        EXPECT_EQ(secrets::get("password"), std::nullopt) << "nobody is remembered";
        EXPECT_FALSE(world.sees("12345") || world.sees("100001")) << "she would take the money or the bet for hers";
    }
}

TEST(Session, GoesOnWhenALinkOnlyOpensTheClient) {
    for (const char* brandId : {"harnock", "ostrane"}) {
        SCOPED_TRACE(brandId);
        Guest he(brandId);
        // None of these links holds a session: the key is absent or empty. They may therefore
        // neither end the guest's session nor, with `lang=vi`, change the language of a lobby that
        // is already open.
        for (const char* link : {"", "app://", "app://lang=vi", "sessionKey="}) device::launched(link);
        he.world.run(5);
        EXPECT_EQ(he.world.screen(), brandOf(brandId).lobbyId);
        EXPECT_EQ(global.lang, "eng");
    }
}

TEST(Session, GoesOnWhenALinkHandsOverTheSameOneAgain) {
    Guest he("harnock");
    const std::string link = "sessionKey=" + global.sessionKey;
    he.world.server.transact("mira", {.type = "topup", .amount = 12345});  // on the website, from which he comes back
    // Coming back makes the client ask for news, and the link follows a tenth of a second later.
    // If the link began the session anew, the news of the top-up could be lost on the way.
    device::activated();
    he.world.run(0.1);
    device::launched(link);
    he.world.run(1);
    EXPECT_TRUE(he.world.sees(he.world.newsOf("topup", 12345)));
    EXPECT_TRUE(he.world.tap("OK"));
    he.world.run(1);
    EXPECT_TRUE(enterByTile(he.world, "slot_velmoriad"));
    // The same link comes once more during a game. It names the session that is already running,
    // so it may not lead him out.
    device::launched(link);
    he.world.run(5);
    EXPECT_EQ(he.world.screen(), "slot_velmoriad");
}

TEST(Session, LogsAPlayerInWhenALinkOnlyOpensTheClient) {
    Stage stage;
    World world(stage, "harnock", World::Media::blank);
    const auto inLobby = [&] { return world.screen() == "lobby_harnock"; };
    // The delay keeps the login under way when the link arrives. Here the language of the link
    // does count, since no lobby is open yet.
    world.server.follow({.action = "login", .times = 2, .delay = 3s});
    world.login("mira", "mira888");
    device::launched("lang=vi");
    EXPECT_TRUE(world.runUntil(inLobby, 30));
    EXPECT_EQ(global.lang, "vi");

    // After the restart the client logs him in with what it remembers. A link without a session
    // may not prevent this, and the language of the earlier link has to have been stored.
    world.restart();
    device::launched("app://");  // the link that has started the client
    EXPECT_TRUE(world.runUntil(inLobby, 30));
    EXPECT_EQ(global.lang, "vi");
}

// Both logins wait beneath one BACK.
TEST(Session, LetsAPlayerGoBackWhenALinkHandsOverASessionDuringALogin) {
    Stage stage;
    World world(stage, "harnock", World::Media::blank);
    // The two delays hold up the login that he typed and the one that the link brings. Both are
    // still open when he taps BACK.
    world.server.follow({.action = "login", .delay = 25s});
    world.server.follow({.action = "init", .delay = 25s});
    world.login("mira", "mira888");
    world.run(4);
    device::launched("sessionKey=" + world.server.openSession("linh"));
    ASSERT_TRUE(world.runUntil([&] { return world.sees(langTranslate("back")); }, 5));
    world.run(0.5);
    EXPECT_TRUE(world.tap(langTranslate("back")));
    world.run(1);
    // If BACK had ended only one of the two logins, the other would still show that it is waiting.
    EXPECT_FALSE(world.sees(langTranslate("loggingin")));
}

// A login on another device ends the player's session. At a table the game server reports this at once; elsewhere the
// player learns it from the next poll. If he didn't, he would go on reading his old balance.
TEST_F(PlayerTest, ReturnsToTheLoginWhenTheSessionEnds) {
    // The empty name stands for the lobby itself. The other two stand for a game that learns of
    // the end by polling and for a table that is told by the game server.
    for (const std::string_view game : {"", "slot_velmoriad", "p2p_chinesechess_multiplayer"}) {
        SCOPED_TRACE(game);
        EXPECT_TRUE(game.empty() || enterByTile(world, game));
        world.run(5);
        EXPECT_EQ(world.screen(), game.empty() ? "lobby_tolvane" : game);
        // The server keeps one session per player, so opening a second one ends that of the
        // client.
        world.server.openSession("mira");
        const auto expired = [&] { return world.sees("Your session was expired"); };
        EXPECT_TRUE(world.runUntil(expired, 20));
        EXPECT_TRUE(world.tap("OK"));
        // Replies to requests that were under way may still arrive in these seconds. They may not
        // bring the message a second time.
        world.run(10);
        EXPECT_EQ(world.screen(), "login_tolvane");
        EXPECT_FALSE(expired());
        // Logs in again, so that the next round starts from the lobby.
        EXPECT_TRUE(world.enterLobby());
    }
}

TEST(Session, ReturnsToTheLoginThoughTheServerGivesNoReason) {
    Guest he("ostrane");
    // Replaces the whole reply, so that only the status is left and no `error` says why. The
    // client has to find words of its own.
    he.world.server.follow({.action = "wlobby", .edit = [](Json& reply) { reply = {{"status", "critical"}}; }});
    ASSERT_TRUE(he.world.runUntil([&] { return he.world.sees("Your session was expired"); }, 20));
    EXPECT_TRUE(he.world.tap("OK"));
    he.world.run(1);
    EXPECT_EQ(he.world.screen(), "login_ostrane");
}

TEST(Session, StartsWithASessionFromAnotherApplicationThoughAPlayerIsRemembered) {
    Guest he("harnock");
    // This session replaces the one that the guest's login has opened, while his password is still
    // remembered. After the restart the client thus has two ways in, and the link's has to lead to
    // the lobby.
    const std::string session = he.world.server.openSession("mira");
    he.world.restart();
    device::launched("sessionKey=" + session);
    EXPECT_TRUE(he.world.runUntil([&] { return he.world.screen() == "lobby_harnock"; }, 30));
}

TEST_F(PlayerTest, IsLoggedInAgainAtTheNextStart) {
    world.restart();
    EXPECT_TRUE(world.runUntil([&] { return world.screen() == "lobby_tolvane"; }, 30));
}

TEST_F(PlayerTest, HidesThePasswordFromOtherBrands) {
    // Without this check the test would also pass if no password had been stored in the first
    // place.
    ASSERT_NE(secrets::get("password"), std::nullopt);
    // Making a game of another brand is enough to change which secrets are found.
    const Game other("harnock", "live");
    EXPECT_EQ(secrets::get("password"), std::nullopt);
}

TEST_F(PlayerTest, ReadsOfATopUpOnce) {
    // With the late reply, a second poll can be sent before the first has been answered, and both
    // may report the same top-up.
    for (const auto delay : {0s, 7s}) {  // 7 s is longer than the time between two polls
        SCOPED_TRACE(delay.count());
        world.server.transact("mira", {.type = "topup", .amount = 12345});
        world.server.follow({.action = "mlobby", .delay = delay});
        EXPECT_TRUE(world.runUntil([&] { return world.sees("123.45 Top Up\u00a0successful!"); }, 15));
        EXPECT_TRUE(world.tap("OK"));
        world.run(1);
        // Waits for something that may not happen: runUntil gives false when the 10 s have passed
        // without the message.
        EXPECT_FALSE(world.runUntil([&] { return world.sees("123.45 Top Up\u00a0successful!"); }, 10))
            << "the message comes twice";
        EXPECT_EQ(global.credit, world.server.ledger().balance("player mira"));
    }
}

TEST_F(PlayerTest, KeepsTheNewestBalanceWhenOnePollOvertakesAnother) {
    // Reads the ledger at each call, so the comparison follows the top-up below.
    const auto balance = [&] { return world.written(world.server.ledger().balance("player mira")); };
    world.server.follow({.action = "mlobby", .delay = 7s});
    world.run(5);  // by now the lobby has sent the poll whose reply is late
    world.server.transact("mira", {.type = "topup", .amount = 12345});
    ASSERT_TRUE(world.runUntil([&] { return world.balanceShown() == balance(); }, 5));
    // The 10 s last beyond the arrival of the reply that was held up for 7 s. If the older balance
    // in it were taken over, even for a moment, this wait would end early.
    EXPECT_FALSE(world.runUntil([&] { return world.balanceShown() != balance(); }, 10));
}

// Whether the request or the reply is lost, the stake is taken once.
TEST_F(PlayerTest, NeverBetsTwice) {
    gameInfo.gameid = "slot_velmoriad";
    // With `unread` the request is lost, with the other two the reply. Only in the latter case has
    // the server already taken the stake when the client asks again.
    for (const Drop drop : {Drop::unread, Drop::unanswered, Drop::halfway}) {
        SCOPED_TRACE(int(drop));
        // Counts the entries of the ledger whose reason begins with "bet". The balance alone
        // wouldn't do, since a win could hide a second stake.
        const auto bets = [&] {
            return std::ranges::count_if(world.server.ledger().accounts().find("player mira")->second,
                                         [](const auto& entry) { return entry.reason.starts_with("bet"); });
        };
        const auto before = bets();
        // A request that is dropped unread can't be told by its action, so its script names none.
        world.server.follow({.action = drop == Drop::unread ? "" : "drawslot", .drop = drop});
        std::string status;
        apiManager(stage.scope())
            .callAPI("slot", "drawslot", [&](const Json& reply) { status = textOf(field(reply, "status")); },
                     {{"gameid", "slot_velmoriad"}, {"betline", 1}, {"betstake", 10}, {"bettotal", 10}});
        // The callback writes into `status`, which ends with this round, so the reply has to
        // arrive within these 5 s.
        world.run(5);
        EXPECT_EQ(status, "ok");
        // The client has its reply and the ledger exactly one more bet, so the repeated request
        // was taken for the same one.
        EXPECT_EQ(bets(), before + 1);
    }
}

// ---- what comes while the player does something else

TEST_F(PlayerTest, SeesATopUpThatCameWhileAGameOpened) {
    // The server's handler counts while the test reads, hence an atomic number. An empty Script
    // stands for the ordinary reply.
    std::atomic<int> polls = 0;
    world.server.improvise([&](const standin::Call& call) {
        polls += call.action == "mlobby";
        return call.action == "initslot" ? Script{.delay = 8s} : Script{};
    });
    // Each call notes the present count and waits until it has grown, so two calls in a row wait
    // for two different polls.
    const auto polled = [&] { return world.runUntil([&, before = polls.load()] { return polls > before; }, 25); };
    global.interval = 20'000;
    // The first poll may still follow the old interval. After the second the next is due in 20 s,
    // which the steps below rely on.
    ASSERT_TRUE(polled() && polled());
    // Counted from the last poll, he enters at 16 s, the top-up comes at 17 s, the poll at 20 s
    // and the game's reply at about 24 s. The poll thus brings the new balance while the game is
    // still opening.
    world.run(16);
    EXPECT_TRUE(enterByTile(world, "slot_velmoriad"));
    world.run(1);
    world.server.transact("mira", {.type = "topup", .amount = 12345});
    ASSERT_TRUE(polled());
    world.run(10);
    EXPECT_EQ(world.screen(), "slot_velmoriad");
    EXPECT_EQ(world.balanceShown(), world.written(world.server.ledger().balance("player mira")));
    // The handler refers to `polls`, so it has to be taken away before that variable ends.
    world.server.improvise({});
}

// He has paid on the operator's page, and comes back from the browser. The money may be there already, or soon.
TEST_F(PlayerTest, SeesATopUpWhenHeComesBack) {
    for (const char* game : {"", "slot_velmoriad"}) {
        SCOPED_TRACE(game);
        EXPECT_TRUE(!*game || enterByTile(world, game));
        global.interval = 60'000;
        world.run(25);  // from now on the lobby polls only every 60 s
        // The first top-up is there when he comes back and has to show within 1 s. The second
        // comes later, without another return, and has to show within 6 s. As the ordinary polls
        // are 60 s apart, the client has to go on asking more often for a while after a return.
        for (const double soon : {1, 6}) {
            world.server.transact("mira", {.type = "topup", .amount = 12345});
            if (soon == 1) device::activated();
            EXPECT_TRUE(world.runUntil([&] { return world.sees("123.45 Top Up"); }, soon));
            EXPECT_TRUE(world.tap("OK"));
        }
        world.run(1);
    }
}

// The operator may change his list of hot games while somebody plays one of them.
TEST_F(PlayerTest, SeesATopUpInAGameThatIsNoLongerListed) {
    EXPECT_TRUE(enterByTile(world, "slot_velmoriad"));
    // Empties the list of games in the lobby's replies and leaves all other replies as they are.
    world.server.improvise([](const standin::Call& call) {
        if (call.action != "mlobby") return Script{};
        return Script{.edit = [](Json& reply) { reply["singleplayer"]["games"] = Json::object(); }};
    });
    // Gives a poll time to bring the empty list, so that the game is already unlisted when the
    // top-up comes.
    world.run(6);
    world.server.transact("mira", {.type = "topup", .amount = 12345});
    EXPECT_TRUE(world.runUntil(
        [&] { return world.balanceShown() == world.written(world.server.ledger().balance("player mira")); }, 10));
    world.server.improvise({});
}

TEST_F(PlayerTest, SeesATopUpAfterALostHandOfPoker) {
    PokerPlayer player(world, "poker_bellorvan");
    player.enter();
    // These cards hold no pair, so no win changes the balance at the end of the hand.
    player.deal("3H 5D 8C JS KH");
    player.await(PokerPlayer::ButtonAct::draw);
    world.server.transact("mira", {.type = "topup", .amount = 12345});
    ASSERT_TRUE(world.runUntil([&] { return world.sees("123.45 Top Up"); }, 10));
    EXPECT_TRUE(world.tap("OK"));
    // With polls this far apart, a wrong balance after the hand can't be put right unnoticed by
    // the next poll.
    global.interval = 20'000;
    world.run(6);  // from now on the lobby polls only every 20 s
    // Touches only the cards that aren't marked yet, since a touch on a marked one could undo it.
    // In the end all five are marked.
    for (std::size_t place = 0; place < 5; ++place)
        if (player.marked()[place] == '0') player.touchCard(place);
    player.press(PokerPlayer::ButtonAct::draw);
    player.await(PokerPlayer::ButtonAct::next);
    // The reply to the deal is older than the top-up, so showing its balance at the end of the
    // hand would take the money away again.
    EXPECT_EQ(player.shown(), player.balance());
}

// The reply to a spin holds the balance at the time of the draw, even if the server repeats that reply later.
TEST_F(PlayerTest, SeesATopUpThatCameDuringASlowSpin) {
    enterByTile(world, "slot_velmoriad");
    ASSERT_TRUE(world.runUntil([&] { return world.find<GuidePager>() != nullptr; }, 10));
    // The guide lies over the game when it opens, so it is put out of the way of the taps on the
    // controls.
    world.find<GuidePager>()->visible(false);
    Node& spin = world.find<ControlBar>()->button(slots::Role::spin);
    global.interval = 20'000;
    // Either way the spin's result reaches the client after the top-up: once because its only
    // reply takes 8 s, once because the first reply is lost and the server repeats it on the
    // second press.
    for (const bool lost : {false, true}) {
        SCOPED_TRACE(lost ? "he presses again" : "the answer is late");
        std::atomic<int> polls = 0;
        world.server.improvise([&](const standin::Call& call) {
            polls += call.action == "mlobby";
            if (call.action != "drawslot") return Script{};
            return lost ? Script{.outcome = "lose", .drop = Drop::unanswered} : Script{.outcome = "lose", .delay = 8s};
        });
        const auto polled = [&] { return world.runUntil([&, before = polls.load()] { return polls > before; }, 25); };
        ASSERT_TRUE(polled());
        // The spin starts 16 s after a poll and the top-up follows at 17 s. The poll at 20 s
        // brings it before the spin's reply, which comes at about 24 s with the older balance.
        world.run(16);
        EXPECT_TRUE(stage.tap(spin));
        world.run(1);
        world.server.transact("mira", {.type = "topup", .amount = 12345});
        ASSERT_TRUE(polled());
        world.run(0.1);
        EXPECT_TRUE(world.sees("123.45 Top Up") && world.tap("OK"));
        ASSERT_TRUE(!lost || world.runUntil([&] { return world.sees("No answer"); }, 30));
        // From here the server answers as usual, so the second press gets its reply.
        world.server.improvise({});
        EXPECT_TRUE(!lost || (world.tap("OK") && stage.tap(spin)));
        world.run(12);
        EXPECT_EQ(world.balanceShown(), world.written(world.server.ledger().balance("player mira")));
    }
}

// The wallets open by themselves after the login.
TEST(Session, ShowsNoWalletAsEmptyBeforeTheirListHasCome) {
    // In the first case the list is refused, in the second it is still on its way when the test
    // looks.
    const Script troubles[] = {{.action = "walletlist", .status = "error", .error = "service_unavailable"},
                               {.action = "walletlist", .delay = 25s}};
    for (const Script& trouble : troubles) {
        Stage stage;
        World world(stage, "pellory", World::Media::blank);
        world.server.follow(trouble);
        ASSERT_TRUE(world.enterLobby());
        // Only the refusal brings a message. The late reply is recognised by its empty status.
        EXPECT_TRUE(trouble.status.empty() || world.tap("OK"));
        // An amount that isn't known yet may not be written as 0, which he would take for an empty
        // wallet.
        EXPECT_FALSE(world.sees(world.written(0), in(*world.find<WalletItem>())));
    }
}

TEST(Session, ShowsTheBalanceThatATransferHasLeft) {
    Guest he("pellory");
    global.interval = 60'000;
    he.world.run(6);  // from now on the lobby polls only once a minute
    const auto& wallets = *he.world.find<WalletWindow>();
    // Goes through the transfer as a player would, first `transferSL` and then the button that
    // confirms. Without a poll in between, the new balance can come only from the transfer itself.
    for (Node* control : std::initializer_list<Node*>{wallets.transferSL, wallets.okBtn}) {
        EXPECT_TRUE(he.stage.tap(*control));
        he.world.run(1);
    }
    EXPECT_EQ(he.world.balanceShown(), he.world.written(he.world.balance("lobby_pellory")));
}

TEST_F(PlayerTest, ReadsNoLongerThatHeHasTooLittleWhenHeHasToppedUp) {
    // Puts up the message that a bet beyond his balance would bring, without having to make such a
    // bet.
    showMessage(langText("error"), langText("insufficientfunds"));
    world.run(1);
    // Noted while the old message is there, because its button goes with it.
    const Point ok = middleOf(*labelled(world, "OK"));
    world.server.transact("mira", {"topup", 70'000});
    ASSERT_TRUE(world.runUntil([&] { return world.sees("Top Up"); }, 20));
    EXPECT_FALSE(world.sees(langText("insufficientfunds")));
    // The tap falls where the old OK was, just after the news has appeared. It may not confirm a
    // message that he hasn't read.
    world.tapOn(ok, 1, 0.1);
    EXPECT_TRUE(world.sees("Top Up")) << "he was about to tap OK in the message that has gone";
}

TEST(Session, ShowsATopUpInTheOpenWallets) {
    Guest he("pellory");
    he.world.server.transact("mira", {"topup", 70'000});
    ASSERT_TRUE(he.world.runUntil([&] { return he.world.sees("Top Up"); }, 20));
    he.world.run(1);
    EXPECT_EQ(he.world.find<WalletWindow>()->fromItem->balance(), he.world.balanceShown());
}

TEST(Session, ShowsAWalletsCoinOnlyBesideItsBalance) {
    Guest he("pellory");
    EXPECT_TRUE(goHome(he.world));
    // The reply takes 5 s, and the loop looks at 4 s and at 8 s. At first the former balance stays
    // and no coin of the new wallet is shown. Afterwards both belong to the games' wallet.
    he.world.server.follow({.action = "wlobby", .delay = 5s});
    EXPECT_TRUE(tapCategory(he.world, brandOf("pellory").skins->stackedLobby->home.categories.front()));
    for (const bool known : {false, true}) {
        he.world.run(4);
        EXPECT_EQ(he.world.shows("icons/singleplayer_gamesCoin"), known);
        EXPECT_EQ(he.world.balanceShown(), he.world.written(he.world.balance(known ? "slot_velmoriad" : "")));
    }
}

TEST(Session, OpensNoWebPageOverAGame) {
    Guest he("selkirt");
    // The address of the page comes only after 8 s, when he is already in the game. The 15 s below
    // reach beyond that moment.
    he.world.server.follow({.action = "memberpg", .delay = 8s});
    EXPECT_TRUE(tapClip(he.world, brandOf("selkirt").skins->tabbedLobby->topUp.clip));
    EXPECT_TRUE(enterByTile(he.world, "slot_velmoriad"));
    he.world.run(15);
    EXPECT_EQ(he.world.screen(), "slot_velmoriad");
    EXPECT_TRUE(he.world.browsed.empty());
}

TEST(Session, OpensOneWebPageForAPlayerWhoTapsTwice) {
    Guest he("selkirt");
    // Two taps in quick succession, before any reply can come between them.
    he.world.tapTwice(middleOf(*he.world.find<ClipButton>()));
    EXPECT_EQ(he.world.browsed.size(), 1u);

    for (const char* status : {"", "error"}) {
        SCOPED_TRACE(status);
        he.world.browsed.clear();
        he.world.server.follow({.action = "memberpg", .delay = 3s});
        // This script is for the request of the second tap, if the client sends one. Whether that
        // request would succeed or fail, exactly one page has to open.
        he.world.server.follow({.action = "memberpg", .status = status, .delay = 3s});
        for (int taps = 0; taps < 2; ++taps) {
            EXPECT_TRUE(tapClip(he.world, brandOf("selkirt").skins->tabbedLobby->topUp.clip));
            // The second tap comes 1 s after the first, while the first reply still has 2 s to go.
            he.world.run(1);
        }
        he.world.run(5);
        EXPECT_EQ(he.world.browsed.size(), 1u);
    }
}

TEST(Session, OpensTheLiveRoomThatWasChosenLastOrSaysWhyNot) {
    Guest he("pellory");
    // The wallets open by themselves and cover what has to be tapped. They come again with the
    // live rooms, so they are closed twice.
    const auto closeWallets = [&] {
        he.world.find<WalletWindow>()->dispose();
        he.world.run(0.1);
    };
    closeWallets();
    EXPECT_TRUE(he.world.tapPicture(brandOf("pellory").skins->stackedLobby->bar.live.up.key));
    he.world.run(1);
    closeWallets();
    auto& rooms = *he.world.find<List<Platform>>();
    // Only the reply for row 0 is held up, so it arrives after the reply for row 1, which he chose
    // half a second later. The page of row 1 has to be the only one that opens.
    he.world.server.follow({.action = "thirdparty", .delay = 5s});
    for (const int row : {0, 1}) {
        EXPECT_TRUE(he.stage.tap(*rooms.row(row)));
        he.world.run(0.5);
    }
    he.world.run(8);
    EXPECT_EQ(he.world.browsed, std::vector{he.world.server.address() + "/page/live/" + rooms.items()[1]->code});
    // The same list then has to report a refusal, so the earlier choice hasn't left it deaf to the
    // next one.
    he.world.server.follow({.action = "thirdparty", .status = "error", .error = "game_maintenance"});
    EXPECT_TRUE(he.stage.tap(*rooms.row(0)));
    he.world.run(0.5);
    EXPECT_TRUE(he.world.sees("maintenance"));
}

TEST(Session, ReportsATopUpThoughThePlayerChangesTheTab) {
    Guest he("selkirt");
    he.world.server.transact("mira", {.type = "topup", .amount = 12345});
    std::atomic<bool> asked = false;
    he.world.server.improvise([&](const standin::Call& call) {
        // Only the first poll is delayed: `exchange` gives false once and true from then on. It
        // isn't reached for other actions, so these don't use up the delay.
        return call.action == "wlobby" && !asked.exchange(true) ? Script{.delay = 2s} : Script{};
    });
    ASSERT_TRUE(he.world.runUntil([&] { return asked.load(); }, 40));
    // `asked` is set when the poll reaches the server, so the tab changes while its reply is held
    // back for 2 s. That reply carries the news and may not be dropped with the old tab.
    EXPECT_TRUE(tapTab(he.world, "online_casino"));
    // This brand writes the amount 12345 without a decimal point, unlike the 123.45 of the tests
    // above.
    EXPECT_TRUE(he.world.runUntil([&] { return he.world.sees("12345 Top Up"); }, 10));
    he.world.server.improvise({});
}

// Puts two fingers down before either is lifted, so both controls are pressed at the same time.
// The first finger is also the first to let go.
void tapBoth(World& world, Node& first, Node& second) {
    world.stage.press(middleOf(first), 1);
    world.stage.press(middleOf(second), 2);
    world.run(0.1);
    world.stage.release(1);
    world.stage.release(2);
    world.run(0.1);
}

TEST_F(PlayerTest, EntersTheFirstOfTwoTablesTouchedAtOnce) {
    EXPECT_TRUE(showTables(world, "p2p_bigdig_multiplayer"));
    world.run(1);
    const auto& tables = *world.find<List<GameTable>>();
    // The rows count from 0 and the tables from 1, so the first finger asks for table 1.
    tapBoth(world, *tables.row(0), *tables.row(2));
    ASSERT_TRUE(world.runUntil([&] { return world.find<multiplayer::ServerTable>() != nullptr; }, 10));
    world.run(1);
    EXPECT_EQ(world.find<multiplayer::ServerTable>()->shownTable().at("tableid"), 1);
    // The table on the screen and the one noted in `gameInfo` have to be the same, or he would
    // look at one table and be taken to sit at another.
    EXPECT_EQ(gameInfo.tableid, 1);
}

// If the home page opened beneath the list of tables, the home page would ask for the balance of the main wallet.
TEST(Session, KeepsTheGamesBalanceWhenItsTileAndBackAreTouchedAtOnce) {
    constexpr const char* game = "casino_sedie_syncres";
    Guest he("pellory");
    EXPECT_TRUE(showTables(he.world, game));
    he.world.run(0.5);
    // The tables appear in a panel above the list of games. Closing the panel brings back the tile
    // and the BACK that are touched below.
    he.world.find<RoomsPanel>()->dispose();
    he.world.run(0.5);
    const auto& games = *he.world.find<List<ListedGame>>();
    const auto place = std::ranges::find(games.items(), game, [](const auto& item) { return item->gameid; });
    // Tells BACK from the other buttons by its label in the present language.
    Node* back = he.world.find([](Node& node) {
        const auto* button = dynamic_cast<Button*>(&node);
        return button && button->label() == langTranslate("back");
    });
    // Both have to be there before the row is worked out: the third item of the list, for example,
    // is at distance 2 from the beginning and so in row 2.
    ASSERT_TRUE(back && place != games.items().end());
    tapBoth(he.world, *games.row(int(place - games.items().begin())), *back);
    he.world.run(1);
    EXPECT_TRUE(he.stage.tap(*he.world.find<List<GameTable>>()->row(0)));
    he.world.run(15);
    EXPECT_EQ(he.world.screen(), game);
    // The credit has to be that of the wallet for this game. A balance of the main wallet, asked
    // for by the home page, would show up here.
    EXPECT_EQ(global.credit, he.world.balance(game));
}

// For the server a spin is over once the server has replied, so it may call a player who is still watching the reels.
TEST(Session, CallsToATreasureBoxOnlyAfterTheWinIsShown) {
    // With both outcomes the game goes on showing something after the server's reply, so the
    // player is still busy when the call comes.
    for (const char* outcome : {"freegames", "item"}) {
        SCOPED_TRACE(outcome);
        Guest he("pellory");
        EXPECT_TRUE(enterByTile(he.world, "slot_velmoriad"));
        ASSERT_TRUE(he.world.runUntil([&] { return he.world.find<GuidePager>() != nullptr; }, 10));
        he.world.find<GuidePager>()->visible(false);
        he.world.run(0.4);  // a control that has just appeared ignores taps for a moment
        he.world.server.follow({.action = "drawslot", .outcome = outcome});
        EXPECT_TRUE(he.stage.tap(he.world.find<ControlBar>()->button(slots::Role::spin)));
        he.world.run(6);
        std::atomic<bool> called = false;
        // Answers exactly one `mgamemeta` with the treasure box and notes that it has done so.
        // Scripting it after the spin makes sure that the call doesn't come before it.
        he.world.server.improvise([&](const standin::Call& call) {
            return call.action == "mgamemeta" && !called.exchange(true) ? Script{.outcome = "treasurebox"} : Script{};
        });
        ASSERT_TRUE(he.world.runUntil([&] { return called.load(); }, 40));
        he.world.run(1);
        EXPECT_EQ(he.world.screen(), "slot_velmoriad");
        he.world.server.improvise({});
    }
}

// The call comes while the game's pack loads. Nobody is called out of the lottery.
TEST(Session, CallsToATreasureBoxOnlyAfterTheDownload) {
    // Each pair names a game and the screen that it opens, since `number_4d` leads to `tessory`.
    for (const auto& [game, screen] : {std::pair{"slot_marrovex", "slot_marrovex"}, {"number_4d", "tessory"}}) {
        SCOPED_TRACE(game);
        Guest he("pellory");
        EXPECT_TRUE(enterByTile(he.world, "slot_velmoriad"));
        he.world.run(1);
        backToLobby();
        he.world.run(1);
        // The two scripts overlap: the pack takes 15 s, and the next `mgamemeta` in that time
        // already brings the call.
        he.world.server.follow({.module = "packs", .delay = 15s});
        he.world.server.follow({.action = "mgamemeta", .outcome = "treasurebox"});
        EXPECT_TRUE(enterByTile(he.world, game));
        ASSERT_TRUE(he.world.runUntil([&] { return he.world.screen() == screen; }, 20));
        // The lottery has to keep him for 15 s in spite of the call, and only his own return to
        // the lobby brings the box. The slot, in contrast, lets itself be interrupted once it has
        // opened.
        if (he.world.screen() == "tessory") {
            he.world.run(15);
            EXPECT_EQ(he.world.screen(), "tessory");
            backToLobby();
        }
        EXPECT_TRUE(he.world.runUntil([&] { return he.world.find<TreasureMultiBoxBonus>() != nullptr; }, 10));
    }
}

// The call comes while the player reads how his hand has ended. The player then goes back to the lobby instead of on to
// the next hand.
TEST(Session, OpensTheTreasureBoxWhenThePlayerLeavesTheGame) {
    Guest he("pellory");
    EXPECT_TRUE(enterByTile(he.world, "poker_bellorvan"));
    const auto* bar = he.world.find<poker::PokerBar>();
    ASSERT_TRUE(bar);
    // Neither the first five cards nor the other five hold a pair, so no win delays the end of the
    // hand.
    he.world.server.follow({.action = "dealpoker", .outcome = "2S 4H 7D 9C JS KH 3D 5C 8H TD"});
    EXPECT_TRUE(he.stage.tap(bar->button(poker::ButtonAct::deal)));
    ASSERT_TRUE(he.world.runUntil([&] { return he.stage.tap(bar->button(poker::ButtonAct::draw)); }, 10));
    // `next` can be reached once the hand has ended. It is only looked at and not tapped, so that
    // he stays with the result.
    ASSERT_TRUE(he.world.runUntil([&] { return he.stage.reachable(bar->button(poker::ButtonAct::next)); }, 10));
    he.world.server.follow({.action = "mgamemeta", .outcome = "treasurebox"});
    // Time enough for the call to arrive. It has to wait, since he hasn't left the game yet.
    he.world.run(15);
    EXPECT_EQ(he.world.screen(), "poker_bellorvan");
    backToLobby();
    EXPECT_TRUE(he.world.runUntil([&] { return he.world.find<TreasureMultiBoxBonus>() != nullptr; }, 5));
    // The lobby has only just come back, and its own start may not sweep the box away again.
    he.world.run(5);
    EXPECT_EQ(he.world.screen(), "lobby_pellory");
    EXPECT_TRUE(he.world.find<TreasureMultiBoxBonus>());
}

// A slot that spins by itself lets the player be called away only in the pause between two spins. This pause may last
// for a single tick.
TEST(Session, CallsToATreasureBoxDuringAutomaticSpins) {
    Guest he("pellory");
    EXPECT_TRUE(enterByTile(he.world, "slot_marrovex"));
    ASSERT_TRUE(he.world.runUntil([&] { return he.world.find<GuidePager>() != nullptr; }, 10));
    he.world.find<GuidePager>()->visible(false);
    // Enough losing spins for the whole test. A win would lengthen the pauses that the call has to
    // find.
    he.world.server.follow({.action = "drawslot", .times = 100, .outcome = "lose"});
    he.world.run(0.4);  // AUTO has just lit up
    EXPECT_TRUE(he.stage.tap(he.world.find<ControlBar>()->button(slots::Role::automatic)));
    he.world.run(1);
    he.world.server.follow({.action = "mgamemeta", .outcome = "treasurebox"});
    EXPECT_TRUE(he.world.runUntil([&] { return he.world.screen() == "lobby_pellory"; }, 40));
}

TEST(Session, OpensNoTreasureBoxByAHastyTap) {
    Guest he("pellory");
    he.world.server.follow({.action = "mgamemeta", .outcome = "treasurebox"});
    EXPECT_TRUE(enterByTile(he.world, "slot_marrovex"));
    ASSERT_TRUE(he.world.runUntil([&] { return he.world.find<ChestBox>() != nullptr; }, 40));
    const ChestBox& chest = *he.world.find<TreasureMultiBoxBonus>()->chests[0];
    // The first tap comes as soon as the chest exists and has to be ignored. The second comes
    // after he has had time to see it, and opens it.
    for (const bool seen : {false, true}) {
        SCOPED_TRACE(seen);
        he.world.tapOn(middleOf(chest), 1, 1);
        EXPECT_EQ(chest.isOpen(), seen);
    }
}

// A guest with the wheel open and at rest, reached by its icon as a player would reach it.
struct AtWheel : Guest {
    AtWheel() : Guest("pellory") {
        world.find<WalletWindow>()->dispose();
        world.run(0.1);
        // The copy keeps the list alive while `wheel` points into it.
        const auto promotions = brandOf("pellory").skins->promotions;
        const auto wheel =
            std::ranges::find(promotions, BonusSkin::Kind::wheel, [](const auto& one) { return one.bonus->kind; });
        EXPECT_TRUE(tapClip(world, wheel->icon));
        EXPECT_TRUE(world.runUntil([this] { return idle(); }, 10));
    }
    // Without a wheel on the screen this is false too, so a true result also proves that it is
    // still open.
    bool idle() const {
        const auto* bonus = world.find<TokenBonus>();
        return bonus && bonus->idle();
    }
};

// The server answers a repeated request with its first reply, and so with an old balance.
TEST(Session, KeepsATopUpWhenTheWheelsResultComesLate) {
    AtWheel he;
    // Later than the client waits, though the server has turned the wheel at once and booked the
    // win.
    he.world.server.follow({.action = "spinwheel", .outcome = "win", .delay = 35s});
    EXPECT_TRUE(he.stage.tap(*he.world.find<TokenBonus>()->playBtn));
    ASSERT_TRUE(he.world.runUntil([&] { return he.world.sees("No answer"); }, 60));
    EXPECT_TRUE(he.world.tap("OK"));
    he.world.server.transact("mira", {.type = "topup", .amount = 12345});
    ASSERT_TRUE(he.world.runUntil([&] { return he.world.sees("Top Up"); }, 20));
    EXPECT_TRUE(he.world.tap("OK"));

    EXPECT_TRUE(he.stage.tap(*he.world.find<TokenBonus>()->playBtn));
    // Read after the top-up, so it holds the earlier win and the top-up together. The repeated
    // reply knows only the former.
    const Money books = he.world.server.ledger().balance("player mira");
    // The credit is compared throughout the 15 s, because an old balance that is shown for a
    // moment and then put right would be wrong as well.
    EXPECT_FALSE(he.world.runUntil([&] { return global.credit != books; }, 15));
    EXPECT_TRUE(he.idle());
}

TEST(Session, LetsAPlayerLeaveAWheelThatWaitsForItsResult) {
    AtWheel he;
    global.interval = 60'000;
    he.world.run(6);  // from now on the lobby polls only once a minute
    he.world.server.follow({.action = "spinwheel", .outcome = "win", .delay = 25s});
    EXPECT_TRUE(he.stage.tap(*he.world.find<TokenBonus>()->playBtn));
    he.world.run(6);
    // He leaves after 6 of the 25 s, while the request is still unanswered.
    EXPECT_TRUE(he.stage.tap(*he.world.find<TokenBonus>()->closeBtn));
    he.world.run(40);
    EXPECT_FALSE(he.world.find<TokenBonus>());
    // Only 46 s have passed since the last request was scripted, less than the minute between two
    // polls. The win therefore has to reach the credit without the help of a poll, though the
    // wheel is gone.
    EXPECT_EQ(global.credit, he.world.server.ledger().balance("player mira"));
}

// While the wheel turns, the reply to an earlier request may bring a new balance, for example that of a transfer.
TEST(Session, KeepsANewerBalanceWhileTheWheelTurns) {
    AtWheel he;
    he.world.server.follow({.action = "spinwheel", .outcome = "win"});
    EXPECT_TRUE(he.stage.tap(*he.world.find<TokenBonus>()->playBtn));
    he.world.run(1);
    he.world.server.transact("mira", {.type = "topup", .amount = 12345});
    // The request gets a scope of its own, so it depends neither on the wheel nor on the lobby.
    Scope transfer;
    apiManager(transfer).callAPI("lobby", "walletlist",
                                 [](const Json& reply) { global.credit.update(balanceIn(reply)); },
                                 {{"ptype", "pointa"}});
    const Money books = he.world.server.ledger().balance("player mira");
    ASSERT_TRUE(he.world.runUntil([&] { return global.credit == books; }, 1));
    // Makes sure that the new balance really came during the turn. Otherwise the wait below would
    // prove nothing.
    EXPECT_FALSE(he.idle());
    EXPECT_FALSE(he.world.runUntil([&] { return global.credit != books; }, 15));
    // The wheel has come to rest within those 15 s, so its own result has been dealt with and has
    // not replaced the newer balance.
    EXPECT_TRUE(he.idle());
}

TEST(Session, SpendsNoFurtherTokenBeforeThePlayerHasSeenThatTheWheelRests) {
    AtWheel he;
    const Point button = middleOf(*he.world.find<TokenBonus>()->playBtn);
    // Reads the number that the player sees, and looks up the wheel at each call.
    const auto tokens = [&] { return std::stoi(he.world.find<TokenBonus>()->txtTokens->text()); };
    const int first = tokens();
    he.world.tapOn(button, 1, 0.3);
    while (!he.idle()) he.world.tapOn(button, 1, 0.3);
    // With 5 tokens at first, the first tap leaves 4 and the taps during the turn change nothing.
    // This one comes just after the wheel has stopped and still leaves 4. Only the next one, which
    // he makes knowing that it rests, leaves 3.
    he.world.tapOn(button, 2, 0.3);
    EXPECT_EQ(tokens(), first - 1);
    he.world.tapOn(button, 2, 0.3);
    EXPECT_EQ(tokens(), first - 2);
}

// Types a new name in the settings and presses SAVE, but doesn't wait for the reply, so the
// callers decide what happens meanwhile. It looks for the controls of `crestel` and works only
// with a guest of that brand.
void saveNickname(World& world) {
    const BrandSkins& skins = *brandOf("crestel").skins;
    EXPECT_TRUE(world.tapPicture(skins.roomLobby->home.settings.up.key));
    world.run(0.7);
    EXPECT_TRUE(world.tapPicture(skins.profileSettings->rename.edit.key));
    world.stage.pressKey({.text = "Bintang8"});
    world.run(0.1);
    EXPECT_TRUE(world.tapPicture(skins.profileSettings->rename.save.key));
}

// The player presses SAVE, and then the button that leads out before the reply comes.
TEST(Session, ShowsANicknameThatWasSavedJustBeforeLeaving) {
    Guest he("crestel");
    he.world.server.follow({.action = "nickname", .delay = 2s});
    saveNickname(he.world);
    // The window closes while the reply is still 2 s away, so the name has to be taken over
    // without it.
    he.world.tapPicture(brandOf("crestel").skins->profileSettings->close.up.key);
    he.world.run(4);
    EXPECT_EQ(global.username, "Bintang8");
}

// After ten seconds without a reply a request is sent again, here under a session that has ended.
TEST(Session, GoesOnWhenTheLastSessionsNicknameIsRefused) {
    Guest he("crestel");
    // A delay of 25 s leaves the request open through the logout and the next login.
    he.world.server.follow({.action = "nickname", .delay = 25s});
    saveNickname(he.world);
    EXPECT_TRUE(he.world.tapPicture(brandOf("crestel").skins->profileSettings->logOut.up.key));
    ASSERT_TRUE(he.world.enterLobby());
    // Longer than the ten seconds after which the request is repeated, so its refusal arrives
    // while the new session is running. An OK would mean that the player reads of an error that
    // isn't his any more.
    he.world.run(12);
    EXPECT_FALSE(he.world.sees("OK"));
}

}  // namespace
