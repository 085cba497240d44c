#include "operator/Operator.h"

#include "operator/Digest.h"
#include "operator/games.h"

#include <fcntl.h>
#include <unistd.h>

#include <cerrno>
#include <system_error>

namespace standin {
namespace {
// Replaces a file's contents, or leaves the file as it was if that fails. Other users of this machine can't read the
// file.
void writePrivately(const std::filesystem::path& path, std::string_view text) {
    auto draft = path;
    draft += ".new";
    std::filesystem::remove(draft);
    const int file = ::open(draft.c_str(), O_WRONLY | O_CREAT | O_EXCL | O_CLOEXEC, S_IRUSR | S_IWUSR);
    const bool written = file >= 0 && ::write(file, text.data(), text.size()) == static_cast<ssize_t>(text.size());
    const int reason = errno;
    if (file >= 0) ::close(file);
    if (!written) throw std::system_error(reason, std::generic_category(), "Can't write " + draft.string());
    std::filesystem::rename(draft, path);
}

// A pack is drawn when a client requests it, which takes minutes on a busy machine.
constexpr int drawingSeconds = 1000;

// The page that the browser shows at every address that the client opens in it.
constexpr std::string_view plainPage =
    "<!DOCTYPE html><meta charset=utf-8><title>The operator's stand-in</title>"
    "<p>An operator would show its member page or a live game here. You may close this window.";

// Changes a reply, or breaks off its connection, if the script says so.
void spoil(HttpReply& reply, const std::optional<Script>& script) {
    if (!script) return;
    if (auto* text = std::get_if<std::string>(&reply.body); text && script->edit) {
        Json edited = Json::parse(*text);
        script->edit(edited);
        *text = edited.dump();
    }
    if (script->body) reply.body = *script->body;
    if (script->drop == Drop::unanswered) reply.cut = HttpReply::Cut::before;
    if (script->drop == Drop::halfway) reply.cut = HttpReply::Cut::halfway;
}
}  // namespace

Operator::Operator(Options options)
    : brand_(brandOf(options.brand)),
      clientKey_(randomKey(40)),
      packPaths_(packPaths(brand_)),
      packs_(std::move(options.packs)),
      clock_(options.clock),
      replies_([this](const std::string& session) { return session.empty() || house_.knows(session); }),
      house_(brand_, options.seed, options.started),
      socketServer_(options.opensGamePort
                        ? std::make_unique<multiplayer::SocketServer>([this](const auto& use) { withGameServer(use); })
                        : nullptr),
      server_(
          options.port, [this] { return !scripts_.takeUnread(); },
          [this](const HttpRequest& request) { return answer(request); }) {
    house_.withGameServer([this](multiplayer::GameServer& games) {
        games.setScripts([this](std::string_view game) {
            return scripts_.takeForOperator("table", "deal", game).value_or(Script{}).outcome;
        });
    });
}

void Operator::withGameServer(const std::function<void(multiplayer::GameServer&, Clock::Time)>& use) {
    house_.withGameServer([&](multiplayer::GameServer& games) { use(games, clock_.now()); });
}

Operator::~Operator() { clock_.stop(); }

std::string Operator::address() const { return "http://127.0.0.1:" + std::to_string(server_.port()); }

void Operator::writeSettings(const std::filesystem::path& folder) const {
    Json endpoints = Json::array(), agentCodes = Json::array();
    for (int n = 1; n <= brand_.endpoints; ++n) endpoints.push_back(address() + "/" + std::to_string(n) + "/api.php");
    // Only one brand has a single agent code, and its client expects this code to be empty.
    for (int n = 1; n <= brand_.agentCodeCount; ++n) {
        agentCodes.push_back(brand_.agentCodeCount == 1 ? "" : "agent" + std::to_string(n));
    }
    const Json settings = {{"endpoints", endpoints},
                           {"clientKey", clientKey_},
                           {"agentCodes", agentCodes},
                           {"packs", address() + "/packs"},
                           {"silence", drawingSeconds}};
    std::filesystem::create_directories(folder);
    writePrivately(folder / (std::string(brand_.id) + ".json"), settings.dump(4) + "\n");
}

HttpReply Operator::answer(const HttpRequest& request) {
    constexpr std::string_view packs = "/packs/";
    if (request.path.starts_with(packs)) {
        if (request.method != "GET") return {.status = 405};
        return answerPack(request, std::string_view(request.path).substr(packs.size()));
    }
    if (request.path.starts_with("/page/") && request.method == "GET")
        return {.body = std::string(plainPage), .type = "text/html"};
    const bool isScript = request.path == "/script";
    if (!isScript && !request.path.ends_with("/api.php")) return {.status = 404};
    if (request.method != "POST") return {.status = 405};
    // Web pages of other sites can't send this content type, so they can't send requests.
    if (!request.header("content-type").starts_with("application/json")) return {.status = 415};
    return isScript ? answerScript(request.body) : answerCall(request);
}

HttpReply Operator::answerCall(const HttpRequest& request) {
    const auto signature = hmacSha256(clientKey_, request.body);
    if (!sameSecret(signature, request.header("x-signature"))) return {.body = refused("signature_mismatch").dump()};
    const auto call = Call::from(request.body);
    if (!call) return {.body = refused("invalid_method").dump()};

    const auto improvised = scripts_.improvised(*call);
    const auto made = replies_.reply(call->session, call->request, signature, [&] {
        if (improvised) return act(*call, *improvised);
        return act(*call, scripts_.takeForOperator(call->module, call->action, call->gameid()).value_or(Script{}));
    });
    // When a script delays a reply, the request has been carried out before the delay, not after it. So tests notice a
    // client that bets once more while it waits for the reply to a bet.
    if (made) clock_.waitUntil(made->due, request.awaited);
    HttpReply reply{.body = made ? made->text : refused("duplicate_entry").dump()};
    // If the client has hung up, a script that would spoil the reply is kept for the next request.
    if (!request.awaited()) return reply;
    spoil(reply, improvised ? improvised : scripts_.takeForReply(call->module, call->action, call->gameid()));
    if (reply.cut == HttpReply::Cut::nowhere) {
        const std::lock_guard lock(lastRepliesMutex_);
        lastReplies_.insert_or_assign(call->action, std::get<std::string>(reply.body));
    }
    return reply;
}

Json Operator::lastReply(std::string_view action) const {
    const std::lock_guard lock(lastRepliesMutex_);
    const auto found = lastReplies_.find(action);
    return found == lastReplies_.end() ? Json() : Json::parse(found->second, nullptr, false);
}

ReplyMemory::Reply Operator::act(const Call& call, const Script& script) {
    const auto now = clock_.now();
    const auto reply = script.status.empty() ? house_.answer(call, {server_.port(), gamePort()}, now, script.outcome)
                                             : Json{{"status", script.status}, {"error", script.error}};
    return {reply.dump(), now + script.delay};
}

HttpReply Operator::answerPack(const HttpRequest& request, std::string_view remotePath) {
    if (!packPaths_.contains(remotePath)) return {.status = 404};
    if (const auto script = scripts_.takeForOperator("packs", remotePath, "")) {
        clock_.waitUntil(clock_.now() + script->delay, request.awaited);
        if (!script->status.empty()) return {.status = 503};
    }
    const auto file = packs_ ? packs_(remotePath) : std::nullopt;
    if (!file) return {.status = 404};
    HttpReply reply{.body = *file};
    spoil(reply, scripts_.takeForReply("packs", remotePath, ""));
    return reply;
}

HttpReply Operator::answerScript(const std::string& body) {
    const auto json = Json::parse(body, nullptr, false);
    if (json.is_object() && json.contains("transaction")) {
        if (!faultIn(json, {{"transaction", Field::text}, {"user", Field::text}, {"amount", Field::whole}}).empty()) {
            return {.status = 400};
        }
        house_.transact(json.at("user").get<std::string>(), {json.at("transaction"), json.at("amount")});
    } else if (const auto script = Script::from(json)) {
        follow(*script);
    } else {
        return {.status = 400};
    }
    return {.body = std::string("{}")};
}
}  // namespace standin
