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
    // What an earlier one asked, under its id: for the player who tries again and must learn what became of it.
    void callAgain(const apiManager& earlier, std::function<void(const Json&)> reply);
    // An accepted answer for which it says no is asked for once more.
    void reads(std::function<bool(const Json&)>);
    void sendNoMore();                    // its answer may still come
    void urgent();                        // the player waits for it, and sees that after `noticed`
    static constexpr double noticed = 2;  // seconds
    static bool late();                   // an urgent one has been out for so long that he should see that he waits
    void close();
    bool complete() const;  // answered

protected:
    void quiet();  // the player isn't told why it was refused

private:
    struct Call;
    std::shared_ptr<Call> call;
};

// For what the client asks by itself, again and again: a refusal isn't the player's doing and brings up no message.
class apiManager2 : public apiManager {
public:
    explicit apiManager2(Scope& owner) : apiManager(owner) { quiet(); }
};

// For a reply that its caller can't use. The request has failed then, and the player is told so, unless it was a
// refusal, of which he has heard already.
void failedToRead(const Json& reply);
