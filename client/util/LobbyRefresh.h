// Keeps a lobby current by asking its server again and again, also beneath a game, until the session ends. While
// `needUpdateLobby` is off, nothing is sent, and of an answer that is still out only a top-up counts.
#pragma once

#include "client/Json.h"
#include "client/manager/apiManager.h"
#include "engine/motion/Clock.h"

#include <functional>
#include <limits>
#include <optional>
#include <string_view>

struct LobbyCall {
    std::string_view action;
    Json fields = {{"ptype", "pointa"}};
    bool quiet = false;  // a refusal brings up no message
};

class LobbyRefresh {
public:
    enum class Pace {
        Period,      // polls at equal intervals, whatever became of the last request
        AfterReply,  // one wait or one request at a time
    };

    // No call: the lobby asks in a way of its own, and calls `start` when it has its answer.
    using Ask = std::function<std::optional<LobbyCall>()>;
    using Apply = std::function<void(const Json& reply)>;  // takes an accepted reply

    LobbyRefresh(Scope& lobby, Pace, Ask, Apply);

    void start();  // waits first, then asks
    void poll();   // asks without waiting
    void now();    // another page is seen: the request that is out is of no use any more
    void back();   // the lobby is seen again: asks now, then more often for a while: a game that was left may pay

private:
    void answered(const Json& reply);

    Scope scope;
    const Pace pace;
    const Ask ask;
    const Apply apply;
    Clock::Call wait;
    double longest = std::numeric_limits<double>::infinity();  // longest wait in seconds, whatever the operator wants
    int calls = 0;
    bool failed = false;  // the latest request failed: the player has been told, and isn't told again
    std::optional<apiManager> latest;
};
