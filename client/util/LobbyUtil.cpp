#include "client/util/LobbyUtil.h"

#include "client/global.h"
#include "client/manager/apiManager.h"
#include "client/parameters/lobbyInfo.h"
#include "client/widget/messages.h"

void LobbyUtil::announce(const Json& transaction) {
    const std::string type = textOf(field(transaction, "type"), "none");
    if (type != "none")
        showNews(langTranslate("systemmsg"), shownMoney(numberOf(field(transaction, "amount"))) + " " +
                                                 langTranslate(type) + langTranslate("successful") + "!");
}

void LobbyUtil::checkLobbyRefresh(const Json& reply, int creditWrites) {
    global.notice = textOf(field(reply, "notice"));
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
                                        if (lobbyInfo.updateLobbyCredit) lobbyInfo.updateLobbyCredit(0, 0);
                                    }
                                    if (status == "ok" || status == "request_timeout") refreshed();
                                },
                                {{"ptype", "pointa"}, {"action", "getwalletbalance"}});
}
