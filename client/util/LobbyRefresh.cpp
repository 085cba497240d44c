#include "client/util/LobbyRefresh.h"

#include "client/global.h"
#include "client/parameters/lobbyInfo.h"
#include "client/util/LobbyUtil.h"

#include <algorithm>
#include <utility>

// The longest first wait after `resume`, in seconds.
static constexpr double firstWait = 5;

LobbyRefresh::LobbyRefresh(Scope& lobby, Pace pace, NextRequest nextRequest, Apply apply)
    : scope(lobby), pace(pace), nextRequest(std::move(nextRequest)), apply(std::move(apply)) {}

void LobbyRefresh::start() {
    nextPoll.cancel();
    nextPoll = scope.clock().after(std::min(longestWait, global.pollInterval() / 1000.), [this] { poll(); });
    longestWait *= 2;
}

void LobbyRefresh::now() {
    failed = false;
    poll();
}

void LobbyRefresh::resume() {
    longestWait = firstWait;
    now();
}

void LobbyRefresh::poll() {
    nextPoll.cancel();
    if (latest) latest->retryRarely();  // otherwise requests to a failing server would pile up
    ++pollCount;
    if (pace == Pace::Period || !lobbyInfo.needUpdateLobby) start();
    if (!lobbyInfo.needUpdateLobby) return;

    auto call = nextRequest();
    if (!call) return;
    latest = call->quiet || failed ? apiManager2(scope) : apiManager(scope);
    latest->callAPI(
        "lobby", call->action,
        [this, number = pollCount](const Json& reply) {
            // The lobby has sent a newer request, so this reply is ignored. But it may report a top-up, which the
            // server does only once.
            if (pace == Pace::AfterReply && number < pollCount) return LobbyUtil::announce(LobbyNews(reply));
            answered(reply);
        },
        std::move(call->fields));
}

void LobbyRefresh::answered(const Json& reply) {
    const std::string status = textOf(field(reply, "status"));
    const int before = pollCount;
    failed = status != "ok";
    if (status == "ok") lobbyInfo.needUpdateLobby ? apply(reply) : LobbyUtil::announce(LobbyNews(reply));

    if (status == "critical")
        nextPoll.cancel();
    else if (pace == Pace::AfterReply && pollCount == before)
        start();
}
