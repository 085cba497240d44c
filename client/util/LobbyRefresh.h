// Keeps a lobby up to date by polling the server until the session ends, also while a game is open. While
// `needUpdateLobby` is off, it sends nothing, and a reply that still comes only announces a top-up.
#pragma once

#include "client/Json.h"
#include "client/manager/apiManager.h"
#include "engine/motion/Clock.h"

#include <functional>
#include <limits>
#include <optional>
#include <string_view>

struct LobbyRequest {
    std::string_view action;
    Json fields = {{"ptype", "pointa"}};
    bool quiet = false;  // no message appears if the request is refused
};

class LobbyRefresh {
public:
    enum class Pace {
        Period,      // at equal intervals, whether or not the last reply has come
        AfterReply,  // the interval begins when the last reply has come
    };

    // Returns the next request. If it returns none, the lobby has sent a request of its own, and calls `start` after
    // the reply.
    using NextRequest = std::function<std::optional<LobbyRequest>()>;
    using Apply = std::function<void(const Json& reply)>;  // takes an accepted reply

    LobbyRefresh(Scope& lobby, Pace, NextRequest, Apply);

    void start();  // waits first, then asks
    void now();    // for a page that has just opened: asks at once, and shows a message again if that fails
    // Asks at once, and then more often for a while, since money may still come: from the game that the player has
    // left, or from a payment that he has made in the browser.
    void resume();

private:
    void poll();
    void answered(const Json& reply);

    Scope scope;
    const Pace pace;
    const NextRequest nextRequest;
    const Apply apply;
    Clock::Call nextPoll;
    // The longest wait, in seconds, even if the operator states a longer interval. `resume` makes it short, and each
    // wait doubles it. Before the first `resume` there is no limit.
    double longestWait = std::numeric_limits<double>::infinity();
    int pollCount = 0;
    bool failed = false;  // the latest request failed, so the next one shows no message if it fails, too
    std::optional<apiManager> latest;
};
