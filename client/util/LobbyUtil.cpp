#include "client/util/LobbyUtil.h"

#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "client/manager/apiManager.h"
#include "client/parameters/lobbyInfo.h"
#include "client/widget/messages.h"
#include "engine/device/Device.h"

static constexpr std::string_view lobbyMusic = "lobbyMusic";

void LobbyUtil::startMusic() {
    assets.soundManager.loopDiffSound(
        assets.lobbyAssetsManager, SoundKind::bg,
        {.names = {Enviroment::soundHandler.begin(), Enviroment::soundHandler.end()}, .times = {1, 1}, .repeat = true},
        lobbyMusic, SoundOf::lobby);
}

void LobbyUtil::stopMusic() { assets.soundManager.stoploopDiffSound(lobbyMusic); }

static void webclickCB(const Json& reply) {
    if (succeeded(reply)) device::openUrl(textOf(field(reply, "url")));
}

void LobbyUtil::topUp(Scope& scope) { apiManager(scope).callAPI("lobby", "memberpg", webclickCB, Json::object()); }

void LobbyUtil::liveChat(Scope& scope) {
    apiManager(scope).callAPI("lobby", "livechat", webclickCB, {{"ptype", "pointa"}});
}

void LobbyUtil::takeNotice(const Json& reply) {
    constexpr std::string_view edges = " \t\r\n|\"";
    const std::string text = textOf(field(reply, "notice"));
    const auto from = text.find_first_not_of(edges);
    global.notice = from == text.npos ? "" : text.substr(from, text.find_last_not_of(edges) - from + 1);
}

void LobbyUtil::announce(const Json& transaction) {
    const std::string type = textOf(field(transaction, "type"), "none");
    if (type != "none")
        showNews(langTranslate("systemmsg"), shownMoney(numberOf(field(transaction, "amount"))) + " " +
                                                 langTranslate(type) + langTranslate("successful") + "!");
}

void LobbyUtil::checkLobbyRefresh(const Json& reply, int creditWrites) {
    takeNotice(reply);
    global.credit.poll(numberOf(field(reply, "user", "pointa"), global.credit), creditWrites);
    announce(field(reply, "transaction"));
}

void LobbyUtil::loadTotalBalance(std::function<void()> refreshed) {
    asking.renew();
    apiManager2(asking).callAPI("lobby", "thirdparty",
                                [refreshed = std::move(refreshed), writes = global.credit.writes](const Json& reply) {
                                    const std::string status = textOf(field(reply, "status"));
                                    if (status == "ok") {
                                        checkLobbyRefresh(reply, writes);
                                        global.credit.poll(numberOf(field(reply, "response", "balance"), global.credit),
                                                           writes);
                                        lobbyInfo.updateLobbyCredit();
                                    }
                                    if (status == "ok" || status == "request_timeout") refreshed();
                                },
                                {{"ptype", "pointa"}, {"action", "getwalletbalance"}});
}
