/*
 * Puts the home page, the table list and the keypad on a `PageStack` and connects their signals:
 * `join` and `pwdjoin` push a page, `complete` pops it. The chosen game travels through
 * `gameInfo`, from which the pages make their directories. `buildLobby` has to run before
 * `showList` and `showBalance`, since both use the `homePage` that it sets.
 */
#include "client/screens/rooms/RoomLobby.h"

#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/parameters/lobbyInfo.h"
#include "client/screens/rooms/JoinPage.h"
#include "client/screens/rooms/PwdJoinPage.h"
#include "client/screens/rooms/RoomHomePage.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "engine/ui/PageStack.h"

RoomLobby::RoomLobby(const RoomLobbySkin& skin) : WalletLobby(skin.requests), skin(skin) {}

void RoomLobby::buildLobby(const LobbyNews& first) {
    lobbyInfo.gameCat = "multiplayer_p2p";
    auto& nav = make<PageStack>(PageStack::Covering{Stage::size.height, 0.3});
    homePage = &nav.addPage(RoomHomePage::NAME, std::make_unique<RoomHomePage>(skin.home));
    auto& joinPage = nav.addPage(JoinPage::NAME, std::make_unique<JoinPage>(skin.join));
    auto& pwdPage = nav.addPage(PwdJoinPage::NAME, std::make_unique<PwdJoinPage>(skin.keypad));
    put(*this, skin.version, langTranslate("version") + " = " + global.version);

    homePage->join.connect(scope(), [&nav](std::string_view gameid) {
        if (nav.sliding()) return;  // a second finger has chosen another game
        // Has to be set before the push, because `JoinPage::open` makes its directory for this
        // game.
        gameInfo.gameid = gameid;
        nav.push(JoinPage::NAME);
    });
    homePage->pwdjoin.connect(scope(), [&nav] { nav.push(PwdJoinPage::NAME); });
    joinPage.complete.connect(scope(), [&nav] { nav.pop(); });
    pwdPage.complete.connect(scope(), [&nav] { nav.pop(); });
    // The directory of the join page lives only while that page is the active one. Going back ends
    // it, so the next visit gets a new one for the game chosen then.
    nav.changed.connect(scope(),
                        [&nav, &joinPage] { nav.activeId() == JoinPage::NAME ? joinPage.open() : joinPage.close(); });
    showList(first);
}

void RoomLobby::showList(const LobbyNews& news) {
    // News without a list of games counts as an empty list and hides the buttons.
    homePage->updateButtons(news.games.value_or(std::vector<GameEntry>()));
}
void RoomLobby::showBalance() { homePage->update(); }
