#include "client/screens/WalletLobby.h"

#include "client/global.h"
#include "client/manager/apiManager.h"
#include "client/parameters/gameInfo.h"
#include "client/parameters/lobbyInfo.h"
#include "client/widget/bonus/openBonus.h"

WalletLobby::WalletLobby(const LobbyCalls& calls)
    : calls(calls),
      refresh(
          scope(), LobbyRefresh::Pace::AfterReply, [this] { return refreshLobby(); },
          [this](const Json& reply, int creditWrites) { lobbyUpdate(reply, creditWrites); }),
      totalBalance(scope()) {}

void WalletLobby::build() {
    global.loadingDisplay(true, langTranslate("loadinggamelist") + "...");
    apiManager(scope()).callAPI(
        "lobby", calls.action, [this](const Json& reply) { lobbyDisplay(reply); }, LobbyCall{}.fields);
}

// The balance stays the login's until the first refresh.
void WalletLobby::lobbyDisplay(const Json& first) {
    global.loadingDisplay(false, "");
    if (textOf(field(first, "status")) != "ok") return refuseLobby();

    LobbyUtil::takeNotice(first);
    lobbyInfo.multiwallet = flagOf(field(first, "multiwallet"));
    lobbyInfo.takePattern(field(first, "pattern"));
    lobbyInfo.updateLobbyCredit = scope().guard([this](Money, Money) { showBalance(); });
    fill(first);
    built = true;
    shown();
    refresh.start();
}

void WalletLobby::shown() {
    if (!built) return;
    lobbyInfo.needUpdateLobby = true;
    LobbyUtil::startMusic();
    showBalance();
    refresh.finishWait();
}

void WalletLobby::hidden() { LobbyUtil::stopMusic(); }

std::optional<LobbyCall> WalletLobby::refreshLobby() {
    totalBalance.closeTotalBalanceApi();
    if (page() == Page::Live) {
        totalBalance.loadTotalBalance([this] { refresh.start(); });
        return std::nullopt;
    }
    LobbyCall call{.action = calls.action, .quiet = covered() && gameInfo.type == "multiplayer"};
    if (page() == Page::Home) return call;
    call.fields[calls.selector] = lobbyInfo.gameCat;
    if (!covered()) return call;
    call.action = "mgamemeta";
    call.fields["gameid"] = gameInfo.gameid;
    if (gameInfo.type == "syncres") call.fields["tableid"] = gameInfo.tableid;
    return call;
}

void WalletLobby::lobbyUpdate(const Json& reply, int creditWrites) {
    LobbyUtil::checkLobbyRefresh(reply, creditWrites);
    showBalance();
    if (const Json& lists = field(reply, "lists"); !lists.is_null()) {
        showList(reply);
        global.updateGameInfo(lists);
    } else if (const Json& game = field(reply, "game"); !game.is_null() && covered()) {
        global.updateGameInfo(Json::array({game}));
        if (calls.treasureBox && field(reply, "treasurebox") == "Y") openBonus(treasureBoxBonus, scope());
    } else if (field(reply, "action") == "wlobby") {
        showHome(reply);
    }
}
