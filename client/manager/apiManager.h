// A request to the operator's server.
#pragma once

#include "client/Json.h"
#include "engine/motion/Scope.h"

#include <functional>
#include <memory>
#include <string_view>

// One object a request; dropping it doesn't abort. The reply comes once, always later, never after `close` or once the
// owner's scope has closed. When no endpoint answers, it is {"status": "request_timeout"}.
//
// A request is sent again only under the id that it already has: the server answers that from memory instead of
// acting twice.
class apiManager {
public:
    explicit apiManager(Scope& owner);

    void callAPI(std::string_view module, std::string_view action, std::function<void(const Json&)> reply, Json fields,
                 int timeoutMs = 0);
    // Asks what an earlier request asked, under its id: for a player who tries again and must learn what became of it.
    void callAgain(const apiManager& earlier, std::function<void(const Json&)> reply);
    // An accepted answer for which the function returns false is asked for once more.
    void reads(std::function<bool(const Json&)>);
    void sendNoMore();                    // the answer may still come
    void urgent();                        // the player waits for the answer; after `noticed` he is shown that
    static constexpr double noticed = 2;  // seconds
    static bool late();  // an urgent request has been out for so long that the player should see that he waits
    void close();
    bool complete() const;  // whether the answer has come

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
void failedToRead(const Json& reply);
