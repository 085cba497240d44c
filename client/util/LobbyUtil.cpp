#include "client/util/LobbyUtil.h"

#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "client/parameters/lobbyInfo.h"
#include "client/Screen.h"
#include "client/widget/messages.h"
#include "engine/device/Device.h"
#include "engine/display/Stage.h"
#include "engine/motion/Clock.h"
#include "engine/ui/Navigator.h"

#include <map>

static constexpr std::string_view lobbyMusic = "lobbyMusic";

void LobbyUtil::startMusic() {
    assets.soundManager.loopDiffSound(
        assets.lobbyAssetsManager, SoundKind::bg,
        {.names = {Enviroment::soundHandler.begin(), Enviroment::soundHandler.end()}, .times = {1, 1}, .repeat = true},
        lobbyMusic, SoundOf::lobby);
}

void LobbyUtil::stopMusic() { assets.soundManager.stoploopDiffSound(lobbyMusic); }

static void openPage(Node& asker, std::string_view action, Json fields) {
    struct Taps {
        int all = 0, answered = 0;
    };
    static std::map<std::string_view, Taps> pages;
    Taps& taps = pages[action];
    const auto webclickCB = [&asker, &taps, number = ++taps.all](const Json& reply) {
        if (!succeeded(reply) || !asker.stage() || number <= taps.answered) return;
        taps.answered = taps.all;  // on a slow connection the player may tap again, and wants one page
        device::openUrl(textOf(field(reply, "url")));
        asker.stage()->treatAsNew(asker);  // on a fast connection the second of two taps comes only now
    };
    apiManager(asker.scope()).callAPI("lobby", action, webclickCB, std::move(fields));
}

void LobbyUtil::topUp(Node& asker) { openPage(asker, "memberpg", Json::object()); }

void LobbyUtil::liveChat(Node& asker) { openPage(asker, "livechat", {{"ptype", "pointa"}}); }

// Shows the message as soon as it costs the player no turn. A logout removes the lobby, and what still waits there.
static void showInTime(const std::string& message) {
    const Navigator& screens = *global.lobbyNav;
    const auto* shown = dynamic_cast<const Screen*>(screens.shownScreen());
    if (!shown || !shown->playsAgainstTime()) return showNewMessage(langTranslate("systemmsg"), message);
    Clock& clock = screens.screen(Enviroment::brand().lobbyId)->scope().clock();
    clock.after(0.1, [message] { showInTime(message); });
}

void LobbyUtil::announce(const LobbyNews& news) {
    const auto& [type, amount] = news.credited;
    if (type.empty()) return;
    // Many a player tops up while he reads that he has too little.
    for (const std::string& outdated : {langText("insufficientfunds"), translateError("insufficient_fund")})
        closeMessage(outdated);
    showInTime(shownMoney(amount) + " " + langTranslate(type) + langTranslate("successful") + "!");
    lobbyInfo.renewWallets();
    // If this reply's balance is overtaken, `Credit` has ignored it, and the balance that is shown may lack the top-up.
    // So the lobby asks again.
    if (global.credit.overtaken(news.balance)) lobbyInfo.askNow();
}

void LobbyUtil::checkLobbyRefresh(const LobbyNews& news) {
    global.notice = news.bareNotice();
    global.credit.updateFromPoll(news.balance);
    announce(news);
}

void LobbyUtil::loadTotalBalance(std::function<void()> refreshed) {
    closeTotalBalanceApi();
    const auto answered = [this, number = pollCount, refreshed = std::move(refreshed)](const Json& reply) {
        if (number < pollCount) return announce(LobbyNews(reply));  // the server reports a top-up only once
        const std::string status = textOf(field(reply, "status"));
        if (status == "ok") {
            checkLobbyRefresh(LobbyNews(reply));
            global.credit.updateFromPoll({amountOf(field(reply, "response", "balance")), balanceIn(reply).request});
            lobbyInfo.updateLobbyCredit();
        }
        if (status != "critical") refreshed();
    };
    latest = apiManager2(scope);
    latest->callAPI("lobby", "thirdparty", answered, {{"ptype", "pointa"}, {"action", "getwalletbalance"}});
}

void LobbyUtil::closeTotalBalanceApi() {
    ++pollCount;
    if (latest) latest->retryRarely();
}
