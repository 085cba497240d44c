// A lobby of stacked pages, from the login through a game to logging out. Every page and every pop-up is seen as it
// should be, refused and unanswered, and what it shows is judged against the operator's books.
#include "client/Enviroment.h"
#include "client/parameters/gameInfo.h"
#include "client/screens/stacked/GameListPage.h"
#include "client/screens/stacked/HomePage.h"
#include "client/screens/stacked/LiveRoomPage.h"
#include "client/widget/game_header.h"
#include "client/widget/gameSetting.h"
#include "client/widget/lobby/Banner.h"
#include "client/widget/lobby/JoinPane.h"
#include "client/widget/lobby/multiGamesRoom.h"
#include "client/widget/lobby/p2pTables.h"
#include "client/widget/PwdResetWindow.h"
#include "client/widget/slot/GuidePager.h"
#include "engine/assets/RemoteImage.h"
#include "engine/ui/PopUps.h"
#include "engine/ui/TextInput.h"
#include "operator/wallets.h"
#include "records/skins/BrandSkins.h"
#include "records/skins/walletCoins.h"
#include "tour/PopUpPlayer.h"
#include "tour/tiles.h"
#include "tour/wallets.h"

#include <algorithm>

namespace {

class StackedPlayer : PopUpPlayer {
public:
    explicit StackedPlayer(Visit& visit) : PopUpPlayer(visit, "lobby") {}

    void play() {
        arrive();
        lookAtHome();
        playWallet(visit, [this] { tapClip(skin.bar.wallet.clip); });
        for (const Promotion& promotion : skins.promotions)
            playBonus(visit, *promotion.bonus, [&] { tapClip(promotion.icon); });
        if (skin.bar.topUp.clip) topUp();
        lookAtLists();
        if (skin.live) visitLiveRooms();
        if (skin.games.picker) {
            pickTable();
            returnToTable();
        }
        pickRoom();
        playAGame();
        if (skin.calls.treasureBox) playBonus(visit, treasureBoxBonus, [this] { enter("slot_velmoriad"); });
        useSettings();
    }

private:
    const Brand& brand = Enviroment::brand();
    const BrandSkins& skins = *brand.skins;
    const StackedSkin& skin = *skins.stackedLobby;

    // ---- what the player does

    void tapClip(const ClipArt& art) {
        const auto shows = [&](Node& node) {
            const auto* button = dynamic_cast<ClipButton*>(&node);
            return button && button->art.prefix == art.prefix;
        };
        tap(world.find(shows), std::string(art.prefix));
    }

    void tapPicture(std::string_view key) { must(world.tapPicture(key), std::string(key) + " can't be tapped"); }

    void tapLabel(std::string_view key) {
        const auto reads = [&](Node& node) {
            const auto* button = dynamic_cast<Button*>(&node);
            return button && button->label() == langTranslate(key);
        };
        tap(world.find(reads), std::string(key));
    }

    void type(int fieldFromTop, Node& form, const std::string& text) {
        std::vector<TextInput*> fields;
        world.find([&](Node& node) {
            if (auto* input = dynamic_cast<TextInput*>(&node); input && form.holds(input)) fields.push_back(input);
            return false;
        });
        tap(fields.at(fields.size() - 1 - std::size_t(fieldFromTop)), "a field");
        world.stage.key({.key = Key::all});
        world.stage.key({.text = text});
        world.run(0.1);
    }

    void home() { must(goHome(world), "the home page can't be reached"); }

    void enter(std::string_view game) {
        must(enterByTile(world, game), std::string(game) + " can't be reached");
        must(world.runUntil([&] { return world.find<game_header>() != nullptr; }, 60), "the game doesn't open");
    }

    // Its screen needn't be built for that.
    void openTablesOf(std::string_view game) {
        home();
        world.server.play({.action = "wlobby", .times = 4, .outcome = "open"});
        must(enterByTile(world, game), std::string(game) + " can't be reached");
        world.run(0.5);
    }

    // ---- what the operator does

    void refuse(const std::string& action) {
        world.server.play({.action = action, .status = "error", .error = "service_unavailable"});
    }
    void ignore(const std::string& action) { world.server.play({.action = action, .delay = tooLate}); }

    // Refused, then unanswered: the player is told, and `usable` holds again.
    void withstand(const std::string& action, const Fn& ask, const std::function<bool()>& usable) {
        for (const bool refused : {true, false}) {
            refused ? refuse(action) : ignore(action);
            ask();
            confirmMessage();
            must(usable(), "it is stuck after a failed " + action);
        }
    }

    void mustShow(Money balance) const {
        must(world.sees(shownMoney(balance)), "it doesn't show the balance of " + shownMoney(balance));
    }

    // ---- the pages

    void arrive() {
        const auto logIn = [this] { visit.sendLogin(); };
        withstand("wlobby", logIn, [this] { return world.screen() == brand.loginId; });

        const bool offers = std::ranges::any_of(skins.promotions, &Promotion::opensItself);
        world.server.play({.action = "login", .outcome = "showlist"});
        visit.login();
        world.run(2);
        must(PopUps::of(world.stage).children().size() == (offers ? 2u : 1u), "wallets or lucky draw don't greet him");
        home();
    }

    void lookAtHome() {
        must(world.sees("Mira") && !world.sees("..."), "it goes on loading");
        mustShow(inWallet(standin::mainWallet));
        const RemoteImage* banner = world.find<RemoteImage>();
        must(banner && banner->texture(), "no banner comes");
        world.run(4);
        visit.shot("home");
        visit.drawnWithin(120);

        ignore("wlobby");
        confirmMessage();
        world.server.transact("mira", {.type = "topup", .amount = 4321});
        must(world.runUntil([&] { return world.sees(shownMoney(4321) + " "); }, 10), "a lost answer ends the refresh");
        mustShow(inWallet(standin::mainWallet));
        must(world.tap("OK"), "the news can't be confirmed");
    }

    void topUp() {
        const auto ask = [this] { tapClip(skin.bar.topUp.clip); };
        world.server.play({.action = "memberpg", .edit = [](Json& reply) { reply["url"] = "file:///etc/hosts"; }});
        ask();
        ask();
        must(world.browsed == std::vector{world.server.address() + "/page/member"}, "another page is opened");
        withstand("memberpg", ask, [this] { return world.browsed.size() == 1; });
    }

    void lookAtLists() {
        for (const WalletCategory& category : skin.home.categories) {
            if (category.wallet.empty()) continue;
            tapPicture(category.button.key);
            world.run(1);
            lookAtList(category.wallet);
            tapLabel("back");
            world.run(1);
            mustShow(inWallet(standin::mainWallet));
        }
        const auto open = [this] { tapPicture(skin.home.categories.front().button.key); };
        withstand("wlobby", open, [this] { return goHome(world); });
    }

    void lookAtList(std::string_view wallet) {
        auto* games = world.find<List<ListedGame>>();
        const auto inThisWallet = [&](const standin::Game& game) { return standin::walletOf(game) == wallet; };
        must(games && games->count() == std::ranges::count_if(standin::allGames(), inThisWallet),
             "games of " + std::string(wallet) + " are missing");
        mustShow(inWallet(wallet));
        visit.drawnWithin(120);
        if (wallet == "online_games") visit.shot("few-games");
        if (wallet != "singleplayer_games") return;

        visit.shot("games");
        tapPicture(skin.games.list.next.up.key);
        world.run(0.15);
        visit.drawnWithin(120);
        world.run(0.6);
        must(games->page() == 1, "the arrow turns no page");
    }

    void visitLiveRooms() {
        const auto open = [this] {
            tapPicture((skin.bar.live ? skin.bar.live : skin.home.live).up.key);
            world.run(1);
        };
        for (const bool refused : {true, false}) {
            refused ? refuse("thirdparty") : ignore("thirdparty");
            open();
            must(world.find<List<Platform>>()->count() == 0, "it lists what it wasn't told");
            home();
        }
        playLiveWallet(visit, [&] { world.find<LiveRoomPage>() ? tapClip(skin.bar.wallet.clip) : open(); });
        world.run(6);
        mustShow(standin::totalBalance({.user = "mira", .name = "", .password = ""}, world.server.ledger()));

        auto& rooms = *world.find<List<Platform>>();
        world.browsed.clear();
        tap(rooms.row(1), "a live room");
        must(world.browsed == std::vector{world.server.address() + "/page/live"}, "its game isn't opened");
        tapPicture(skin.live->list.next.up.key);
        world.run(0.7);
        must(rooms.row(3) && !world.stage.tap(*rooms.row(3)), "a room under maintenance can be entered");
        visit.shot("live");
    }

    // ---- tables

    void pickTable() {
        const auto tables = [this] { return world.find<List<Json>>(); };
        openTablesOf("casino_texas_multiplayer");
        must(tables() && tables()->selectedIndex() == 0, "the table picker offers no table");
        tap(tables()->row(2), "a table");
        visit.shot("tables");
        const auto join = [this] { tapLabel("join"); };
        withstand("mgameserver", join, [&] { return world.stage.reachable(*tables()->row(0)); });

        bool privately = false;
        const auto turn = [&] { tapLabel((privately = !privately) ? "private" : "general"); };
        withstand("mgametable", turn, [&] { return world.runUntil([&] { return tables()->count() > 0; }, 10); });
        turn();
        join();
        type(1, *world.find<JoinPane>(), "1234");
        tapLabel("confirm");
        confirmMessage();
        type(1, *world.find<JoinPane>(), "8888");
        tapLabel("confirm");
        must(gameInfo.tableid == 101 && gameInfo.serverPort != 0 && !world.find<JoinPane>(), "he isn't let in");
    }

    // The third table is his, though the first is selected.
    void returnToTable() {
        world.server.play({.action = "mgametable", .outcome = "reconnect"});
        openTablesOf("casino_texas_multiplayer");
        auto* tables = world.find<List<Json>>();
        must(tables && tables->count() > 2 && !world.stage.reachable(*tables->row(0)), "he may choose another table");
        visit.shot("reconnect");
        tapLabel("reconnect");
        must(gameInfo.tableid == 3, "he doesn't return to his table");
    }

    void pickRoom() {
        const auto open = [this] { openTablesOf("fishing_castrevel2_multiplayer"); };
        withstand("mgametable", open, [this] { return goHome(world); });
        open();
        auto* rooms = world.find<List<GameTable>>();
        must(rooms && rooms->count() > 0, "the room list offers no table");
        visit.shot("rooms");
        tap(rooms->row(4), "a room");
        must(gameInfo.tableid == 5, "another table is entered");
    }

    // ---- a game, and the end

    void playAGame() {
        home();
        enter("slot_velmoriad");
        world.run(6);
        mustShow(inWallet("singleplayer_games"));
        if (auto* guide = world.find<GuidePager>()) guide->visible(false);  // it lies over SPIN at first
        visit.shot("game");
        const Money before = inWallet("singleplayer_games");
        world.server.play({.action = "drawslot", .outcome = "lose"});
        world.stage.key({.key = Key::space});
        world.run(12);
        must(inWallet("singleplayer_games") < before, "the game isn't paid from its wallet");

        tapPicture(skins.header->settings.up.key);
        must(world.find<gameSetting>() && !world.sees(langTranslate("logout")), "a game's settings offer to log out");
        tapPicture(skins.popUp->close.up.key);
        tapLabel("back");
        world.run(0.5);
        must(world.find<List<ListedGame>>(), "the list isn't there again");
        mustShow(inWallet("singleplayer_games"));
    }

    void useSettings() {
        home();
        tapPicture(skin.bar.settings.up.key);
        visit.shot("settings");
        if (skin.settings && skin.settings->rename) useAccount();
        tapLabel("logout");
        world.run(1);
        must(world.screen() == brand.loginId && PopUps::of(world.stage).empty(), "he isn't logged out");
    }

    void useAccount() {
        tapLabel("edit");
        type(0, *world.find<gameSetting>(), "Bintang8");
        visit.shot("rename");
        const auto save = [this] { tapLabel("save"); };
        withstand("nickname", save, [] { return global.username == "Mira"; });
        save();
        must(global.username == "Bintang8" && world.sees(langTranslate("soundeffect")), "the nickname isn't saved");

        tapLabel("resetpw");
        for (int i = 0; const char* text : {"mira888", "mira999", "mira999"})
            type(i++, *world.find<PwdResetWindow>(), text);
        visit.shot("password");
        const auto confirm = [this] { tapLabel("confirm"); };
        withstand("updatepassword", confirm, [this] { return world.find<PwdResetWindow>() != nullptr; });
        type(0, *world.find<PwdResetWindow>(), "mira999");  // the unanswered one was carried out
        confirm();
        must(world.sees(langTranslate("pwresetsuccess")) && world.tap("OK"), "the password isn't changed");
    }
};

}  // namespace

void visitStackedLobby(Visit& visit) { StackedPlayer(visit).play(); }
