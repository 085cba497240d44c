// A request to the operator's server, such as for the address of its customer service:
//
//     apiManager(scope()).callAPI("lobby", "livechat", [](const Json& reply) { … }, {{"ptype", "pointa"}});
#pragma once

#include "client/Json.h"
#include "engine/motion/Scope.h"

#include <functional>
#include <memory>
#include <string_view>

// Each request has an object of its own, which may be destroyed before the reply comes. The reply comes once, in a
// later tick; none comes after `close`, or once the owner's scope has closed. If no endpoint answers, the reply's
// `status` is "request_timeout".
//
// A request is sent again only under the id that it already has: the server then repeats its first reply instead of
// acting twice.
//
// If the server says that the session is over, the player reads it once, and goes back to the login.
class apiManager {
public:
    explicit apiManager(Scope& owner);

    // ---- before the request is sent
    // Says that the player waits for the reply. After `longWait` seconds the client shows that it is waiting.
    void setPlayerWaits();
    // `readable` returns whether it can read an accepted reply. If it can't, the request is sent once more.
    void askAgainUnless(std::function<bool(const Json&)> readable);

    // ---- sending the request
    void callAPI(std::string_view module, std::string_view action, std::function<void(const Json&)> reply, Json fields,
                 int timeoutMs = 0);
    // Sends an earlier request under its id, for a player who tries again and must learn what became of it.
    void callAgain(const apiManager& earlier, std::function<void(const Json&)> reply);

    // ---- afterwards
    void retryRarely();     // for a request that a newer one has overtaken; a refusal shows no message any more
    void close();           // no reply comes any more
    bool complete() const;  // whether the reply has come, or the time-out

    static constexpr double longWait = 2;  // seconds
    static bool playerWaitsLong();         // whether the player has waited for any reply for `longWait` seconds

protected:
    void hideRefusal();  // a refusal shows no message

private:
    struct Call;
    std::shared_ptr<Call> call;
};

// For requests that the client sends by itself, such as polls. A refusal shows no message, since the player has asked
// for nothing; only the end of his session does.
class apiManager2 : public apiManager {
public:
    explicit apiManager2(Scope& owner) : apiManager(owner) { hideRefusal(); }
};

// Whether the server has refused a request because the session is over.
bool sessionIsOver(const Json& reply);

// To be called with a reply that can't be used. Shows the player an error, unless the server has refused the request:
// then `apiManager` has shown the refusal already.
void showUnreadable(const Json& reply);
