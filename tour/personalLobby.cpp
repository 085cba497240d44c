// Plays a lobby that has a page for the player's personal data, from the login through a game to logging out. Some
// requests of its pages and pop-ups are refused, and some get no reply.
#include "client/global.h"
#include "client/screens/stacked/HomePage.h"
#include "client/widget/account/HeadIcon.h"
#include "client/widget/account/PersonalCenter.h"
#include "client/widget/account/SettingsPage.h"
#include "client/widget/lobby/GameIconItem.h"
#include "client/widget/slot/GuidePager.h"
#include "engine/ui/PopUps.h"
#include "tour/LobbyPlayer.h"
#include "tour/tiles.h"
#include "tour/wallets.h"

namespace {

// The steps in play() build on each other, so their order matters. The nickname and the portrait
// chosen in useCentre() are looked for again in logOut(), after a second login, and playAGame()
// has to lead back out of the game before the settings of the lobby can be opened.
class PersonalPlayer : LobbyPlayer {
public:
    using LobbyPlayer::LobbyPlayer;

    void play() {
        arriveWithout([this] { must(world.find<HomePage>() && world.sees("Mira"), "the lobby isn't built"); });
        lookAtHome();
        for (const Promotion& promotion : skins.promotions)
            playBonus(visit, *promotion.bonus, [&] { tapPicture(promotion.still.up.key); });
        topUp({bar.topUp});
        chat();
        useCentre();
        lookAtLists();
        pickRoom();
        playAGame();
        logOut();
    }

private:
    const StackedSkin& skin = *skins.stackedLobby;
    const PersonalBarSkin& bar = *skin.personalBar;
    const SettingsPageSkin& settings = *skins.settingsPage;

    Money balance() const { return inWallet(standin::mainWallet); }

    void tapAndWait(const Picture& button) {
        tapPicture(button.key);
        world.run(0.7);
    }

    void lookAtHome() {
        judge.player("Mira", balance());
        judge.home(latestPoll());
        world.run(4);
        visit.savePicture("home");
        visit.drawnWithin(120);
        hearOfTopUp();
        judge.notice(latestPoll());
        mustShow(balance());
    }

    void chat() {
        // Emptied first, so that the checks below see only pages opened from here on. While the
        // request fails none may open; the ask() after that must open exactly one.
        world.browsed.clear();
        const auto ask = [this] { tapPicture(bar.service.key); };
        withstand("livechat", ask, [this] { return world.browsed.empty(); });
        ask();
        must(world.browsed == std::vector{world.server.address() + "/page/chat"}, "the chat isn't opened");
    }

    void useCentre() {
        const PersonalCenterSkin& centre = bar.centre;
        tapAndWait(portraitFrame);
        // Has to leave portrait 3 chosen, for the bar, the list of portraits and the settings are
        // all checked for it later.
        chooseAvatar();
        visit.savePicture("centre");

        const auto rename = [&] {
            tapAndWait(centre.edit.up);
            // The name is typed with characters that must be dropped and is too long. Without the
            // blank and the exclamation mark, 15 characters remain, of which the first 12 are
            // expected below: "WWWWWWWWW888".
            type(0, *world.find<PersonalCenter>(), "WWW WWW!WWW888888");
            visit.savePicture("rename");
            tapPicture(centre.save.up.key);
        };
        // As long as the request fails, the centre must go on showing the old name.
        withstand("nickname", rename, [this] { return world.sees("Mira", in(*world.find<PersonalCenter>())); });
        rename();

        tapAndWait(centre.password.up);
        mustBeTitled(centre.password);
        fillInPassword([&] { tapPicture(centre.form.confirm.up.key); });
        tapAndWait(centre.page.back.up);
        must(!world.find<PersonalCenter>(), "the personal centre stays");
        judge.player("WWWWWWWWW888", balance());
        must(hasPortrait(3), "the bar doesn't show the new portrait");

        // The centre is opened a second time to see that it starts on the personal page again, and
        // that the new name and portrait are there in a freshly built page.
        tapAndWait(portraitFrame);
        mustBeTitled(centre.personal);
        must(world.sees("WWWWWWWWW888", in(*world.find<PersonalCenter>())), "the personal centre names another player");
        const auto& portraits = *world.find<List<int>>();
        // Rows count from 0, and exactly row 3 of the first five may carry the mark.
        for (int row = 0; row < 5; ++row)
            must(world.shows(centre.avatars.chosen.key, in(*portraits.row(row))) == (row == 3),
                 "another portrait is marked than the player's own");
        tapAndWait(centre.page.back.up);
    }

    void mustBeTitled(const PersonalCenterSkin::Tab& open) const {
        // Looks at both titles, so that it also notices when the title of the page left behind is
        // still shown.
        for (const auto& tab : {bar.centre.personal, bar.centre.password})
            must(world.shows(tab.title.key) == (tab.title.key == open.title.key),
                 "a page of the centre has another title");
    }

    void lookAtLists() {
        for (const WalletCategory& category : skin.home.categories) {
            // The tap must succeed exactly for categories that have a wallet. The others are mere
            // posters that open no list, which is why the loop goes on to the next one after them.
            openBeforeReply(skins.lobbyRequests()->action, [&] {
                must(tapCategory(world, category) != category.wallet.empty(),
                     "a poster can't be tapped, or one without a wallet can");
                world.run(0.7);
            });
            if (category.wallet.empty()) continue;
            lookAtList(category.wallet, skin.games.list);
            mustShow(balance());
            home();
        }
        // Even if the request of a list fails, there must be a way back home.
        withstand(
            "wlobby", [this] { tapCategory(world, skin.home.categories.front()); }, [this] { return goHome(world); });
    }

    void playAGame() {
        home();
        enter("slot_velmoriad");
        world.run(6);
        judge.notice(world.server.lastReply("mgamemeta"));
        if (auto* guide = world.find<GuidePager>()) guide->visible(false);  // the rules cover SPIN at first
        const Money before = balance();
        // Must be set before the spin that it applies to. With a lost spin nothing is paid back,
        // so a balance that hasn't fallen means that no stake was taken.
        world.server.follow({.action = "drawslot", .outcome = "lose"});
        world.stage.pressKey({.key = Key::space});
        world.run(12);
        must(balance() < before, "the game takes no stake");
        mustShow(balance());
        visit.savePicture("game");

        tapAndWait(skins.header->settings.up);
        // Here a tap that finds nothing is the wanted result: the button to log out may exist only
        // in the lobby's settings.
        must(world.find<SettingsPage>() && !world.tapPicture(settings.logOut.up.key),
             "a game's settings offer to log out");
        tapAndWait(settings.page.back.up);
        backFromGame(balance());
    }

    void logOut() {
        tapAndWait(bar.settings);
        // The callback closes the settings and opens them anew. It has to end with the page open,
        // because the checks below read it.
        muteEffects(settings.effects, [this] {
            tapAndWait(settings.page.back.up);
            tapAndWait(bar.settings);
        });
        // The account is still called Mira here; only the nickname was changed in the centre.
        must(world.sees("Mira"), "the settings don't name the account");
        must(world.shows(portraits[3].key, in(*world.find<SettingsPage>())), "the settings have another portrait");
        visit.savePicture("settings");
        tapAndWait(settings.logOut.up);
        must(world.screen() == brand.loginId && PopUps::of(world.stage).empty(), "the player isn't logged out");
        // The edited reply has to be arranged before the login that asks for it.
        world.server.follow({.action = "wlobby", .edit = [](Json& reply) { reply["multiwallet"] = true; }});
        world.login("mira", "mira999");
        world.run(3);
        // Portrait ids count from 1 and the list from 0, so id 4 is the portrait of row 3.
        must(world.sees("WWWWWWWWW888") && global.avatarid == 4,
             "the name or the portrait is lost after the next login");
        world.browsed.clear();
        tapClip(bar.add);
        must(world.browsed.size() == 1, "the button beside the balance leads nowhere");
        visit.savePicture("again");
    }
};

}  // namespace

void visitPersonalLobby(Visit& visit) { PersonalPlayer(visit).play(); }
