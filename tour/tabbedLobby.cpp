// Plays a lobby of tabs, from the login through a game to logging out. Some requests of its pages and pop-ups are
// refused, and some get no reply. Balances on the screen are compared with the stand-in's ledger.
#include "client/screens/tabbed/TabbedLobby.h"
#include "client/screens/tabbed/NavBar.h"
#include "client/screens/tabbed/ProfileDetail.h"
#include "client/screens/tabbed/UserBar.h"
#include "client/widget/lobby/GameIconItem.h"
#include "client/widget/lobby/LiveRooms.h"
#include "client/widget/PwdResetWindow.h"
#include "client/widget/wallet/WalletWindow.h"
#include "engine/assets/RemoteImage.h"
#include "engine/ui/PopUps.h"
#include "operator/lobby.h"
#include "operator/wallets.h"
#include "tour/LobbyPlayer.h"
#include "tour/reading.h"
#include "tour/tiles.h"
#include "tour/wallets.h"

#include <algorithm>
#include <set>

namespace {

// Takes one player through a lobby of tabs in one unbroken session, from the login to the logout.
// Two traits of the skin steer most branches: whether the tabs stand for wallets, which decides
// whose balance and coin are expected, and whether the live rooms can be opened. Steps that could
// start anywhere go home first. Failures are ordered from the server just before the tap whose
// request should meet them, and the page is then checked for being usable again.
class TabbedPlayer : LobbyPlayer {
public:
    explicit TabbedPlayer(Visit& visit) : LobbyPlayer(visit) {}

    void play() {
        arrive();
        lookAtFirstPage();
        lookAtLists();
        // Lobbies whose tabs are wallets play with the wallets here; the others do so at the live
        // rooms, in visitLiveRooms().
        if (skin.nav.ofWallets) playWallet(visit, [this] { tapCoin(); });
        if (skin.topUp.clip) topUp(skin.topUp);
        if (skin.nav.liveTabWorks)
            visitLiveRooms();
        else
            must(!tapTab(world, ""), "live rooms open in a lobby that has none");
        pickTable();
        returnToTable();
        pickRoom();
        playAGame(walletOf("singleplayer_games"));
        playBonus(visit, treasureBoxBonus, [this] { enter("slot_velmoriad"); });
        if (!skin.profile.empty()) lookAtProfile();
        useSettings();
    }

private:
    const TabbedSkin& skin = *skins.tabbedLobby;
    // Copied from `skin`, so it has to be declared after it: members are initialized in the order
    // of their declaration.
    const std::string action{skin.requests.action};

    // Where tabs are wallets, the name of a list is also that of its wallet, so
    // "singleplayer_games" stays as it is. Elsewhere each list is played from the main wallet.
    std::string_view walletOf(std::string_view list) const { return skin.nav.ofWallets ? list : standin::mainWallet; }
    List<ListedGame>* games() const { return world.find<List<ListedGame>>(); }
    void tapCoin() { tap(&world.find<UserBar>()->btnWallet, "the coin"); }
    void turnTo(std::string_view list) {
        must(tapTab(world, list), "the tab " + std::string(list) + " can't be tapped");
    }

    // A lobby that learns its tabs from the first reply can't open without that reply. Other lobbies open, and repeat
    // their request.
    void arrive() {
        if (skin.live) lobbyInfo.showLiveC = true;  // the login of some brands doesn't read this flag from the reply
        if (!skin.requests.needsFirstReply)
            return arriveWithout([this] { must(games() && games()->count() > 0, "the lobby doesn't ask again"); });
        withstand(
            action, [this] { visit.sendLogin(); }, [this] { return world.screen() == brand.loginId; });
        // The coin is looked at two seconds after the login, while replies to this request are
        // slow, so the balance beside it is the one from the login.
        withSlowReplies(action, [this] {
            visit.login();
            world.run(2);
            must(hasCoin(standin::mainWallet), "another wallet's coin lies beside the balance from the login");
        });
        world.run(2);
    }

    void lookAtFirstPage() {
        must(!world.sees("..."), "it goes on loading");
        must(PopUps::of(world.stage).empty(), "a pop-up opens by itself");
        const RemoteImage* banner = world.find<RemoteImage>();
        must(!skin.banner.picture || (banner && banner->texture()), "no banner comes");
        world.run(3);
        visit.savePicture("home");

        const std::string_view wallet = walletOf(skin.nav.tabs.front().list);
        judge.player("Mira", inWallet(wallet));
        if (latestPoll().contains("jackpot")) judge.jackpot(latestPoll().at("jackpot"));
        judge.notice(latestPoll());
        // Each tab's middle must lie further right than that of the last one found, in the order
        // of `gameWallets`. Wallets without a tab are skipped, and without wallet tabs nothing is
        // compared.
        double left = 0;
        for (const std::string_view one : standin::gameWallets)
            if (const Node* tab = skin.nav.ofWallets ? world.find<NavBar>()->tabOf(one) : nullptr) {
                must(middleOf(*tab).x > left, std::string(one) + " has its tab in the wrong place");
                left = middleOf(*tab).x;
            }
        hearOfTopUp();
        mustShow(inWallet(wallet));
    }

    void lookAtLists() {
        for (const Tab& tab : skin.nav.tabs) {
            if (tab.list.empty()) continue;
            turnTo(tab.list);
            judgeList(tab.list);
        }
        for (const bool refused : {true, false}) {
            home();
            // Ordered after home() and just before the tap, so that the failure meets the request
            // of the tab. The skin needs at least two tabs for this.
            refused ? refuse(action) : ignore(action);
            turnTo(skin.nav.tabs[1].list);
            confirmMessage();
            home();
            must(games() && world.stage.reachable(*games()->row(0)), "the list can't be used after a failed reply");
        }
    }

    void judgeList(std::string_view list) {
        must(games(), "no list is shown");
        std::set<std::string> shown;
        for (const auto& game : games()->items()) shown.insert(game->gameid);
        for (const standin::Game& game : standin::allGames()) {
            const bool belongs = list == (skin.nav.ofWallets ? standin::walletOf(game) : standin::tabOf(game));
            const bool listed = shown.contains(std::string(game.id));
            // The featured list may hold more than the featured games but must miss none of them.
            // Any other list has to match exactly: a game that belongs there and is absent fails,
            // and so does one that is listed without belonging.
            must(list == "feature" ? listed || !standin::isFeatured(game) : listed == belongs,
                 std::string(game.id) + " is listed wrongly under " + std::string(list));
        }
        judgeTabs(list);
        judge.tiles([this] { return latestPoll().at("lists"); });
        must(!skin.nav.ofWallets || skin.user.coin || hasCoin(list), "another wallet's coin lies beside the balance");
        mustShow(inWallet(walletOf(list)));
        visit.savePicture(list);
        visit.drawnWithin(120);
        if (games()->pages() > 1) turnPage(skin.list);
    }

    // Only the tab of the open list may be lit. The live rooms have no tab, or a tab without a list.
    void judgeTabs(std::string_view open) const {
        for (const Tab& tab : skin.nav.tabs)
            if (const Node* seen = world.find<NavBar>()->tabOf(tab.list); seen && tab.selected) {
                // Lit and open must agree both ways. The picture is sought inside the tab's own
                // node, so that the same picture on another tab doesn't count.
                must(world.shows(tab.selected.key, in(*seen)) == (tab.list == open),
                     "the tab \"" + std::string(tab.list) + "\" is lit wrongly while \"" + std::string(open) +
                         "\" is open");
                must(tab.label.empty() || world.sees(langTranslate(tab.label), in(*seen)),
                     "the tab " + std::string(tab.list) + " bears another name");
            }
    }

    void openLiveRooms() {
        home();
        skin.live ? tapPicture(skin.live.up.key) : turnTo("");
        world.run(0.5);
        const auto* wallets = world.find<WalletWindow>();
        must(wallets, "the wallets don't open with the live rooms");
        // home() has led to the first tab, so its wallet must be the one already chosen.
        if (skin.nav.ofWallets)
            must(wallets->fromPL->items().at(std::size_t(wallets->fromPL->selected())).id == skin.nav.tabs.front().list,
                 "the wallets don't begin with that of the open tab");
        judgeTabs("");
    }

    void visitLiveRooms() {
        for (const bool refused : {true, false}) {
            const int times = skin.nav.ofWallets ? 1 : 2;  // the same request also asks for the platforms' wallets
            // Each call fails one request, so lobbies without wallet tabs need two: one for the
            // rooms and one for the wallets.
            for (int i = 0; i < times; ++i) refused ? refuse("thirdparty") : ignore("thirdparty");
            openLiveRooms();
            must(world.find<List<Platform>>()->count() == 0, "rooms are listed without a reply");
            if (!skin.nav.ofWallets) confirmMessage();
        }
        openLiveRooms();
        closePopUp();
        if (!skin.nav.ofWallets) playLiveWallet(visit, [this] { tapCoin(); });
        world.run(6);
        mustShow(skin.requests.liveAsksBalance
                     ? standin::totalBalance({.user = "mira", .name = "", .password = ""}, world.server.ledger())
                     : inWallet(standin::mainWallet));
        visit.savePicture("live");
        playLiveRoom(skin.rooms);
        home();
        // Without wallet tabs the coin may be tapped at the live rooms but not on the home page,
        // so going home must put it out of reach.
        must(skin.nav.ofWallets || !world.stage.reachable(world.find<UserBar>()->btnWallet),
             "the coin still takes taps");
    }

    void lookAtProfile() {
        home();
        Scope& lobby = world.find<TabbedLobby>()->scope();
        // The profile is put on the screen directly and not by a tap. The lobby has to be there
        // first, since its scope goes to the pop-up.
        PopUps::of(world.stage).show(std::make_unique<ProfileDetail>(lobby), lobby);
        world.run(0.2);
        visit.savePicture("profile");
        // Caption and name are two separate texts. They count as one line if the heights of their
        // middles differ by less than 10, so 9 passes and 10 fails.
        const Node *caption = labelled(world, langTranslate("username") + " :"), *name = labelled(world, "Mira");
        must(caption && name && std::abs(middleOf(*caption).y - middleOf(*name).y) < 10,
             "the player's name has no caption");
        tapLabel("resetPassword");
        must(world.find<PwdResetWindow>() && !world.find<ProfileDetail>(), "the profile doesn't lead to the password");
    }

    void useSettings() {
        home();
        if (skin.noticeFollows) judge.notice(latestPoll());
        if (skin.sound) {
            tapPicture(skin.sound.up.key);
            // A sound window of its own has the volumes but no logout; a logout here would mean
            // that the settings opened instead.
            must(world.sees(langTranslate("soundeffect")) && !world.sees(langTranslate("logout")),
                 "no volumes are offered");
            visit.savePicture("sound");
            judge.volumes();
            closePopUp();
        }
        tapPicture(skin.settings.up ? skin.settings.up.key : "btnSetting");
        visit.savePicture("settings");
        if (!skin.sound) judge.volumes();
        changePassword();
        tapLabel("logout");
        world.run(1);
        must(world.screen() == brand.loginId && PopUps::of(world.stage).empty(), "the player isn't logged out");
    }
};

}  // namespace

void visitTabbedLobby(Visit& visit) { TabbedPlayer(visit).play(); }
