// A request to the operator's server, such as for the address of its customer service:
//
//     apiManager(scope()).callAPI("lobby", "livechat", [](const Json& reply) { … }, {{"ptype", "pointa"}});
#pragma once

#include "client/Json.h"
#include "engine/motion/Scope.h"

#include <functional>
#include <memory>
#include <string_view>

// Each request has an object of its own, which may go before the reply comes. The reply comes once, in a later tick. It
// doesn't come after `close`, nor when the owner's scope has closed. If no endpoint answers, its `status` is
// "request_timeout".
//
// A request is sent again only under the id that it already has: the server then answers from memory instead of acting
// twice.
class apiManager {
public:
    explicit apiManager(Scope& owner);

    // ---- before it is sent
    void playerWaits();  // for the answer; after `longWait` he is shown that
    // An accepted answer that this function can't read is asked for once more.
    void askAgainUnless(std::function<bool(const Json&)> readable);

    // ---- sending it
    void callAPI(std::string_view module, std::string_view action, std::function<void(const Json&)> reply, Json fields,
                 int timeoutMs = 0);
    // Sends an earlier request under its id, for a player who tries again and must learn what became of it.
    void callAgain(const apiManager& earlier, std::function<void(const Json&)> reply);

    // ---- afterwards
    void stopRetrying();    // the answer to what was sent already may still come
    void close();           // no reply comes any more
    bool complete() const;  // whether the answer has come

    static constexpr double longWait = 2;  // seconds
    static bool playerWaitsLong();         // for any request: he should see now that he waits

protected:
    void quiet();  // the player isn't told why the request was refused

private:
    struct Call;
    std::shared_ptr<Call> call;
};

// For what the client asks by itself, again and again: a refusal isn't the player's doing and brings up no message.
class apiManager2 : public apiManager {
public:
    explicit apiManager2(Scope& owner) : apiManager(owner) { quiet(); }
};

// For a reply that its caller can't use. The request has failed then, and the player is told so, unless it was refused,
// which he has heard already.
void tellUnreadable(const Json& reply);
