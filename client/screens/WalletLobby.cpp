#include "client/screens/WalletLobby.h"

#include "client/Enviroment.h"
#include "client/global.h"
#include "client/manager/apiManager.h"
#include "client/parameters/gameInfo.h"
#include "client/parameters/lobbyInfo.h"
#include "client/widget/bonus/openBonus.h"
#include "client/widget/lobby/enterGame.h"
#include "client/widget/lobby/p2pTables.h"
#include "client/widget/lobby/RoomsPanel.h"
#include "engine/ui/Navigator.h"
#include "records/skins/BrandSkins.h"

WalletLobby::WalletLobby(const LobbyRequests& requests)
    : requests(requests),
      refresh(
          scope(), LobbyRefresh::Pace::AfterReply, [this] { return nextRequest(); },
          [this](const Json& reply) { lobbyUpdate(reply); }),
      totalBalance(scope()) {}

void WalletLobby::build() {
    global.loadingDisplay(true, langTranslate("loadinggamelist") + "...");
    global.letGoBack(refuseLobby);
    Json fields = LobbyRequest{}.fields;
    if (!requests.firstList.empty()) fields[requests.selector] = Json::array({requests.firstList});
    apiManager(scope()).callAPI(
        "lobby", requests.action, [this](const Json& reply) { lobbyDisplay(reply); }, std::move(fields));
}

void WalletLobby::lobbyDisplay(const Json& reply) {
    const LobbyNews first(reply);
    global.loadingDisplay(false, "");
    if (!first.accepted && requests.needsFirstReply) return refuseLobby();
    if (first.accepted && requests.takesFirstBalance) global.credit.updateFromPoll(first.balance);

    global.notice = first.bareNotice();
    lobbyInfo.multiwallet = first.multiwallet;
    lobbyInfo.setPasswordPattern(first.passwordPattern);
    lobbyInfo.updateLobbyCredit = scope().guard([this] { showBalance(); });
    lobbyInfo.askNow = scope().guard([this] { refresh.resume(); });
    buildLobby(first);
    built = true;
    resume();
    requests.asksWhenBuilt ? refresh.now() : refresh.start();
}

void WalletLobby::shown() {
    if (!built) return;
    resume();
    refresh.resume();
}

void WalletLobby::resume() {
    lobbyInfo.needUpdateLobby = true;
    LobbyUtil::startMusic();
    showBalance();
}

void WalletLobby::hidden() { LobbyUtil::stopMusic(); }

std::string WalletLobby::listName() const { return lobbyInfo.gameCat; }

// The panels for choosing a table are children of the lobby, so they leave the stage and come back with it.
void WalletLobby::choose(const GameEntry& game, std::string_view fourD) {
    const BrandSkins& skins = *Enviroment::brand().skins;
    GameOpeners openers{.rooms = [&] { make<RoomsPanel>(*skins.chooser); }, .fourD = fourD};
    if (skins.tablePicker()) openers.tables = [&] { make<p2pTables>(*skins.tablePicker(), game.gameid); };
    enterGame(game, openers);
}

std::optional<LobbyRequest> WalletLobby::nextRequest() {
    totalBalance.closeTotalBalanceApi();
    if (page() == Page::Live && requests.liveAsksBalance) {
        totalBalance.loadTotalBalance([this] { refresh.start(); });
        return std::nullopt;
    }
    LobbyRequest call{.action = requests.action,
                      .quiet = requests.quietBeneathTables && covered() && gameInfo.type == "multiplayer"};
    if (page() == Page::Home) return call;
    if (!requests.selector.empty() && !listName().empty()) call.fields[requests.selector] = listName();
    if (!covered()) return call;
    call.action = "mgamemeta";
    call.fields["gameid"] = gameInfo.gameid;
    if (gameInfo.type == "syncres") call.fields["tableid"] = gameInfo.tableid;
    return call;
}

void WalletLobby::lobbyUpdate(const Json& reply) {
    const LobbyNews news(reply);
    LobbyUtil::checkLobbyRefresh(news);
    showBalance();
    if (news.games) {
        showList(news);
        global.updateGameInfo(*news.games);
    } else if (covered()) {
        if (news.openGame) global.updateGameInfo({*news.openGame});
        if (requests.treasureBox && news.treasureBox) treasureTimer.start();
    } else if (news.action == "wlobby") {
        showHome(news);
    }
}

// The server offers no treasure box during a round. But since the lobby's request the player may have begun a round or
// opened the lottery, he may not have seen the result of his last round, or his game may still load. Then the box waits
// until he may leave the game, or has left it by himself.
void WalletLobby::callToTreasure() {
    const auto* shown = dynamic_cast<const Screen*>(global.lobbyNav->shownScreen());  // null while a pack loads
    if (!shown || shown->keepsPlayer() || !lobbyInfo.needUpdateLobby || !global.lobbyNav->stage()) return;
    treasureTimer.stop();
    if (covered()) backToLobby();
    openBonus(treasureBoxBonus, scope());
}
