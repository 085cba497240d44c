#include "client/manager/apiManager.h"

#include "client/global.h"
#include "client/manager/signature.h"
#include "client/parameters/gameInfo.h"
#include "engine/log.h"
#include "engine/motion/Clock.h"
#include "engine/motion/Random.h"
#include "engine/net/Http.h"
#include "engine/ui/Navigator.h"

#include <utility>

namespace {

constexpr double usualTimeout = 30;  // seconds, for a call without a time-out of its own
// Seconds to wait for one endpoint. After that the request goes to the next endpoint, under the same id.
constexpr double secondsPerTry = 10;
constexpr double firstPause = 1, longestPause = 8;  // between tries, once every endpoint has failed
constexpr double overtakenPause = 16;               // the same for a request that a newer one has overtaken

int longWaits = 0;  // how many unanswered requests have kept the player waiting for `longWait` or longer

const Json noAnswer{{"status", "request_timeout"}, {"error", "request_timeout"}};

// The code of the error that is shown. The server may leave it out, or empty, or send it as the `status`.
std::string errorOf(const Json& reply) {
    if (const std::string code = textOf(field(reply, "error")); !code.empty()) return code;
    const std::string status = textOf(field(reply, "status"));
    if (translateError(status) != status) return status;
    return status == "critical" ? "unknown_session" : status == "version" ? "version_incompatible" : "unexpected_error";
}

// A table on the game server tells the player himself that his session is over, and also what becomes of his deposit.
bool atGameServer() { return gameInfo.type == "multiplayer" && global.lobbyNav->shownId() == gameInfo.gameid; }

}  // namespace

struct apiManager::Call : std::enable_shared_from_this<Call> {
    explicit Call(Scope& owner) : scope(owner), attemptScope(scope) {}

    Scope scope, attemptScope;
    std::function<void(const Json&)> reply;
    std::function<bool(const Json&)> readable;  // called at most once
    std::string name, session, body;
    std::size_t tries = 0, askedEndpoint = 0;  // askedEndpoint: the number of the endpoint whose reply is awaited, or 0
    double seconds = usualTimeout, pause = firstPause;
    bool quiet = false, playerWaits = false, complete = false;
    int number = 0;         // numbers requests in the order in which they are first sent
    Scope::Hold waitsLong;  // while it is held, the request counts in `longWaits`

    void start(std::function<void(const Json&)>);
    void send();
    void received(const HttpReply&, Json& decoded);
    bool isReadable(const Json&);
    void tryAgain();
    void useNextEndpoint();
    bool tellsPlayer(const Json& refusal) const;
    void finish(Json);
};

apiManager::apiManager(Scope& owner) : call(std::make_shared<Call>(owner)) {}

void apiManager::hideRefusal() { call->quiet = true; }
void apiManager::setPlayerWaits() { call->playerWaits = true; }
bool apiManager::playerWaitsLong() { return longWaits > 0; }
void apiManager::close() { call->scope.close(); }
bool apiManager::complete() const { return call->complete; }

void apiManager::askAgainUnless(std::function<bool(const Json&)> readable) { call->readable = std::move(readable); }

void apiManager::retryRarely() {
    call->pause = overtakenPause;
    call->quiet = true;
}

void apiManager::callAPI(std::string_view module, std::string_view action, std::function<void(const Json&)> reply,
                         Json fields, int timeoutMs) {
    fields["version"] = global.version;
    call->name = std::string(module) + "/" + std::string(action);
    call->session = global.sessionKey;
    call->body = Json{{"module", module},          {"action", action},
                      {"brand", global.brandname}, {"session", global.sessionKey},
                      {"request", newRequestId()}, {"fields", std::move(fields)}}
                     .dump(-1, ' ', false, Json::error_handler_t::replace);
    if (timeoutMs > 0) call->seconds = timeoutMs / 1000.;
    call->number = global.credit.nextNumber();
    call->start(std::move(reply));
}

void apiManager::callAgain(const apiManager& earlier, std::function<void(const Json&)> reply) {
    call->name = earlier.call->name;
    call->session = earlier.call->session;
    call->body = earlier.call->body;
    call->seconds = earlier.call->seconds;
    call->number = earlier.call->number;
    call->start(std::move(reply));
}

void apiManager::Call::start(std::function<void(const Json&)> then) {
    reply = std::move(then);
    scope.clock().after(seconds, [self = shared_from_this()] {
        self->useNextEndpoint();
        self->finish(noAnswer);
    });
    if (playerWaits)
        scope.clock().after(longWait, [self = shared_from_this()] {
            ++longWaits;
            self->waitsLong = self->scope.atClose([] { --longWaits; });
        });
    send();
}

void apiManager::Call::send() {
    attemptScope.renew();
    if (global.apiPath.empty()) {
        attemptScope.clock().after(0, [self = shared_from_this()] { self->finish(noAnswer); });
        return;
    }
    ++tries;
    askedEndpoint = global.serverNum;
    const auto decoded = std::make_shared<Json>();
    sendHttp(
        attemptScope,
        {.url = global.apiPath[(askedEndpoint - 1) % global.apiPath.size()],
         .body = body,
         .headers = {{"Content-Type", "application/json"}, {"X-Signature", hmacSha256(global.privateKeyClient, body)}},
         .read = [decoded](const std::string& text) { *decoded = parsed(text); }},
        [self = shared_from_this(), decoded](const HttpReply& reply) { self->received(reply, *decoded); });
    attemptScope.clock().after(secondsPerTry, [self = shared_from_this()] { self->tryAgain(); });
}

void apiManager::Call::received(const HttpReply& reply, Json& decoded) {
    if (reply.outcome == HttpReply::answered && reply.code == 200) {
        if (isReadable(decoded)) return finish(std::move(decoded));
        logLine("An answer to " + name + " can't be read");
    }
    tryAgain();
}

bool apiManager::Call::isReadable(const Json& decoded) {
    if (!field(decoded, "status").is_string()) return false;
    const auto canRead = succeeded(decoded) ? std::exchange(readable, {}) : nullptr;
    return !canRead || canRead(decoded);
}

void apiManager::Call::tryAgain() {
    attemptScope.renew();
    useNextEndpoint();
    if (tries < global.apiPath.size()) return send();
    // The pause is random, so that not all clients come back to a struggling server at once.
    attemptScope.clock().after(pause * (1 + randomUnit()) / 2, [self = shared_from_this()] { self->send(); });
    if (pause < longestPause) pause *= 2;
}

// Moves on to the next endpoint, unless another request has done so since this one was sent.
void apiManager::Call::useNextEndpoint() {
    if (std::exchange(askedEndpoint, 0) == global.serverNum)
        global.serverNum = global.serverNum % global.apiPath.size() + 1;
}

// The player must learn from any request that his session is over, even if he hasn't sent it himself: he would go on
// reading his last balance. But by now a link may have handed over another session.
bool apiManager::Call::tellsPlayer(const Json& refusal) const {
    return sessionIsOver(refusal) ? session == global.sessionKey && !atGameServer() : !quiet;
}

void apiManager::Call::finish(Json decoded) {
    const auto self = shared_from_this();  // the callback may destroy all other owners of this call
    complete = true;
    if (const std::string opened = textOf(field(decoded, "session")); !opened.empty()) global.sessionKey = opened;
    if (!succeeded(decoded)) {
        decoded["error"] = errorOf(decoded);  // where all who ask for it look
        if (tellsPlayer(decoded)) global.showError(errorOf(decoded));
    }

    const auto done = std::exchange(reply, {});
    const bool open = !scope.closed();
    scope.close();
    if (!done || !open) return;
    decoded[requestNumber] = number;
    done(decoded);
}

bool sessionIsOver(const Json& reply) { return errorOf(reply) == "unknown_session"; }

void showUnreadable(const Json& reply) {
    if (succeeded(reply)) global.showError("unexpected_error");
}
