// Plays a lobby of stacked pages, from the login through a game to logging out. Some requests of its pages and pop-ups
// are refused, and some get no reply. Balances on the screen are compared with the stand-in's ledger.
#include "client/screens/stacked/GameListPage.h"
#include "client/screens/stacked/HomePage.h"
#include "client/screens/stacked/LiveRoomPage.h"
#include "client/widget/gameSetting.h"
#include "engine/assets/RemoteImage.h"
#include "engine/ui/PopUps.h"
#include "operator/wallets.h"
#include "records/skins/BrandSkins.h"
#include "tour/LobbyPlayer.h"
#include "tour/tiles.h"
#include "tour/wallets.h"

#include <algorithm>

namespace {

// Takes one player through a single unbroken session, from the login over the home page, lists,
// rooms and games to the logout. The steps share the world, its server and the skin, and most
// begin where the one before ended, so their order matters. A step sets up the server's answers
// first, then taps, and compares the screen with the latest poll or with a balance looked up at
// that moment. What a skin doesn't have is skipped.
class StackedPlayer : LobbyPlayer {
public:
    explicit StackedPlayer(Visit& visit) : LobbyPlayer(visit) {}

    void play() {
        arrive();
        lookAtHome();
        playWallet(visit, [this] { tapClip(skin.bar.wallet.clip); });
        for (const Promotion& promotion : skins.promotions)
            playBonus(visit, *promotion.bonus, [&] { tapClip(promotion.icon); });
        if (skin.bar.topUp.clip) topUp(skin.bar.topUp);
        lookAtLists();
        if (skin.live) visitLiveRooms();
        if (skin.games.picker) {
            pickTable();
            returnToTable();
        }
        pickRoom();
        playAGame("singleplayer_games");
        // The way in to this bonus is a game and not an icon, so entering the game is passed as
        // the action that opens it.
        if (skin.requests.treasureBox) playBonus(visit, treasureBoxBonus, [this] { enter("slot_velmoriad"); });
        useSettings();
    }

private:
    const StackedSkin& skin = *skins.stackedLobby;

    // ---- the pages

    void arrive() {
        const auto logIn = [this] { visit.sendLogin(); };
        withstand("wlobby", logIn, [this] { return world.screen() == brand.loginId; });

        // A promotion that opens itself adds a second pop-up, hence 2 with such a promotion and 1
        // without. The script has to be set before login() sends its request.
        const bool offers = std::ranges::any_of(skins.promotions, &Promotion::opensItself);
        world.server.follow({.action = "login", .outcome = "showlist"});
        visit.login();
        world.run(2);
        must(PopUps::of(world.stage).children().size() == (offers ? 2u : 1u),
             "the wallets or the lucky draw don't open after the login");
        home();
    }

    void lookAtHome() {
        must(!world.sees("..."), "it goes on loading");
        judge.player("Mira", inWallet(standin::mainWallet));
        const RemoteImage* banner = world.find<RemoteImage>();
        must(banner && banner->texture(), "no banner comes");
        judge.home(latestPoll());
        for (int page = 0; page < 2; ++page) {
            judge.banner(latestPoll());
            world.run(5);
        }
        visit.savePicture("home");
        visit.drawnWithin(120);
        if (skin.home.jackpot.panel.picture) judge.jackpot(latestPoll().at("jackpot"));

        hearOfTopUp();
        judge.notice(latestPoll());
        // The balance is looked up again instead of keeping the figure from above, because the
        // news of a top-up comes in between.
        mustShow(inWallet(standin::mainWallet));
    }

    void lookAtLists() {
        for (const WalletCategory& category : skin.home.categories) {
            if (category.wallet.empty()) continue;
            openBeforeReply(skin.requests.action, [&] {
                tapPicture(category.button.key);
                world.run(0.7);
            });
            mustBeTitled(category.title);
            mustLieOn(skin.games.background);
            must(!lobbyInfo.multiwallet || hasCoin(category.wallet), "another wallet's coin lies beside the balance");
            lookAtList(category.wallet, skin.games.list);
            mustShow(inWallet(category.wallet));
            tapLabel("back");
            world.run(1);
            // An empty picture matches no category's title, so this demands that all the titles
            // have gone.
            mustBeTitled({});
            mustLieOn(skin.home.background);
            mustShow(inWallet(standin::mainWallet));
        }
        // The first category is opened once more, now with failing requests, and the player must
        // still be able to get home.
        const auto open = [this] { tapPicture(skin.home.categories.front().button.key); };
        withstand("wlobby", open, [this] { return goHome(world); });
    }

    void mustBeTitled(const Picture& title) const {
        // Checks both ways: of three titles with the second asked for, the first and third must be
        // absent and the second present. Categories without a title picture are passed over.
        for (const WalletCategory& one : skin.home.categories)
            must(!one.title || world.shows(one.title.key) == (one.title.key == title.key),
                 std::string(title.key) + " isn't the title that is shown");
    }

    void mustLieOn(const Picture& background) const {
        must(world.shows(background.key), "a page doesn't lie on " + std::string(background.key));
    }

    void visitLiveRooms() {
        const auto open = [this] {
            tapPicture((skin.bar.live ? skin.bar.live : skin.home.live).up.key);
            world.run(1);
        };
        for (const bool refused : {true, false}) {
            // The same request also asks for the balance and for the wallets, with another `action` among its fields.
            world.server.improvise([refused](const standin::Call& call) {
                if (call.fields.value("action", "") != "getplatformlist") return standin::Script{};
                return refused ? standin::Script{.status = "error", .error = "service_unavailable"}
                               : standin::Script{.delay = tooLate};
            });
            open();
            must(world.find<List<Platform>>()->count() == 0, "rooms are listed without a reply");
            // The failing script is taken away before going home, so that it doesn't touch the
            // requests that follow.
            world.server.improvise({});
            home();
        }
        // One function serves both places: on the live page it taps the wallet button, elsewhere
        // it opens the live rooms.
        playLiveWallet(visit, [&] { world.find<LiveRoomPage>() ? tapClip(skin.bar.wallet.clip) : open(); });
        world.run(6);
        mustShow(standin::totalBalance({.user = "mira", .name = "", .password = ""}, world.server.ledger()));

        playLiveRoom(skin.live->rooms);
        visit.savePicture("live");
    }

    // ---- the end

    void useSettings() {
        home();
        judge.notice(latestPoll());  // the notices have changed since the login
        tapPicture(skin.bar.settings.up.key);
        visit.savePicture("settings");
        judge.volumes();
        // Where the skin can't rename, the password isn't changed either, since useAccount() does
        // both.
        if (skin.settingsPopUp && skin.settingsPopUp->rename) useAccount();
        tapLabel("logout");
        world.run(1);
        must(world.screen() == brand.loginId && PopUps::of(world.stage).empty(), "the player isn't logged out");
    }

    void useAccount() {
        tapLabel("edit");
        type(0, *world.find<gameSetting>(), "Bintang8");
        visit.savePicture("rename");
        const auto save = [this] { tapLabel("save"); };
        // The old name must stay while the request fails. The save() after it sends what was typed
        // before, since nothing is typed again.
        withstand("nickname", save, [] { return global.username == "Mira"; });
        save();
        must(global.username == "Bintang8" && world.sees(langTranslate("soundeffect")), "the nickname isn't saved");
        judge.player("Bintang8", inWallet(standin::mainWallet));

        changePassword();
    }
};

}  // namespace

void visitStackedLobby(Visit& visit) { StackedPlayer(visit).play(); }
