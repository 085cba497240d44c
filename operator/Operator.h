// The operator's stand-in: the other side of docs/protocol.md, for running and testing.
//
//     Operator server({.clock = Clock::Turned::byHand});
//     server.writeSettings(folder);
//     server.follow({.action = "drawslot", .outcome = "freegames", .delay = 8s});
#pragma once

#include "operator/House.h"
#include "operator/http/HttpServer.h"
#include "operator/multiplayer/SocketServer.h"
#include "operator/ReplyMemory.h"
#include "operator/Script.h"

#include <filesystem>
#include <functional>
#include <map>
#include <mutex>
#include <optional>
#include <set>

namespace standin {
// Returns the file of the pack with this remote path, and draws it first if necessary. Called from many threads at
// once.
using PackSource = std::function<std::optional<std::filesystem::path>(std::string_view remotePath)>;

class Operator {
public:
    struct Options {
        std::string_view brand = "tolvane_my_kiosk";
        std::uint64_t seed = 1;  // the same seed and requests give the same outcomes
        std::uint16_t port = 0;  // 0: any free port
        Clock::Turned clock = Clock::Turned::byItself;
        PackSource packs = {};
        std::time_t started = wednesdayNoon();  // the date and time at the start
        // Whether clients reach the game server over TCP; otherwise only `withGameServer` does.
        bool opensGamePort = false;
    };

    explicit Operator(Options options);
    ~Operator();

    std::string address() const;  // "http://127.0.0.1:40123"

    // Writes <brand id>.json, from which the client reads the operator's address and keys.
    void writeSettings(const std::filesystem::path& folder) const;

    void follow(const Script& script) { scripts_.add(script); }
    void improvise(Improviser improviser) { scripts_.improvise(std::move(improviser)); }
    Clock& clock() { return clock_; }

    std::uint16_t gamePort() const { return socketServer_ ? socketServer_->port() : 0; }
    void withGameServer(const std::function<void(multiplayer::GameServer&, Clock::Time now)>&);

    // Moves a player's money outside of the games. The reply to the lobby's next poll reports the transaction.
    void transact(std::string_view user, const Transaction& transaction) { house_.transact(user, transaction); }
    std::string openSession(std::string_view user) { return house_.openSession(user); }
    // Whether a round waits for the player's next turn, or for the draw that decides the player's bets.
    bool isInRound(std::string_view user) { return house_.isInRound(user); }
    Ledger ledger() const { return house_.ledger(); }
    Money balance(const std::string& account) const { return house_.balance(account); }
    Json lastReply(std::string_view action) const;  // the latest reply to this action; null if there was none

private:
    HttpReply answer(const HttpRequest& request);
    HttpReply answerCall(const HttpRequest& request);
    HttpReply answerPack(const HttpRequest& request, std::string_view remotePath);
    HttpReply answerScript(const std::string& body);
    ReplyMemory::Reply act(const Call& call, const Script& script);

    const Brand& brand_;
    const std::string clientKey_;
    const std::set<std::string, std::less<>> packPaths_;
    const PackSource packs_;

    Clock clock_;
    Scripts scripts_;
    ReplyMemory replies_;
    House house_;
    const std::unique_ptr<multiplayer::SocketServer> socketServer_;
    mutable std::mutex lastRepliesMutex_;
    std::map<std::string, std::string, std::less<>> lastReplies_;  // by action
    HttpServer server_;  // declared last, since its threads use all other members
};
}  // namespace standin
