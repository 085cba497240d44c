// A script makes the operator treat a request in a certain way: draw a certain outcome, refuse the request, reply late
// or not at all. With scripts, tests reach situations that are rare by chance or on a good network.
#pragma once

#include "operator/Call.h"
#include "operator/Clock.h"

#include <nlohmann/json.hpp>

#include <functional>
#include <list>
#include <mutex>
#include <optional>
#include <string>
#include <string_view>

namespace standin {
enum class Drop {
    no,
    unread,      // the connection closes before anything is read, so this hits the next request, whatever it is for
    unanswered,  // the request is carried out, but the reply is never sent
    halfway,     // half of the reply is sent
};

struct Script {
    // The requests that the script is for; an empty field fits all. The request for an asset pack has the module
    // "packs", and the pack's remote path as action.
    std::string module{}, action{}, gameid{};
    int times = 1;

    // What the operator does with the request. `outcome` is that of the next draw; each game module lists its possible
    // outcomes at the top.
    std::string outcome{};
    std::string status{}, error{};  // if set, refuse the request
    Clock::Time delay{0};           // how long the operator works on the request

    // What happens to the reply on its way to the client.
    Drop drop = Drop::no;
    std::optional<std::string> body{};            // sent instead of the reply
    std::function<void(nlohmann::json&)> edit{};  // changes the reply

    // Returns nothing if `json` isn't a script.
    static std::optional<Script> from(const nlohmann::json& json);
};

// Returns a script for each call that arrives, also if the call is sent again. Called by one thread at a time.
using Improviser = std::function<Script(const Call&)>;

class Scripts {
public:
    void add(const Script& script);
    void improvise(Improviser);  // replaces the scripts that were added; an empty function uses them again

    std::optional<Script> improvised(const Call&);

    // Both return the next script that fits, and count it as used once. Scripts of `takeForOperator` change what the
    // operator does with the request; those of `takeForReply` spoil the reply on its way. A request that is sent again
    // gets its first reply from memory, so only `takeForReply` is called for it.
    std::optional<Script> takeForOperator(std::string_view module, std::string_view action, std::string_view gameid);
    std::optional<Script> takeForReply(std::string_view module, std::string_view action, std::string_view gameid);
    bool takeUnread();

private:
    std::optional<Script> take(std::list<Script>& scripts, std::string_view module, std::string_view action,
                               std::string_view gameid);

    std::mutex mutex_;
    std::list<Script> forOperator_, forReply_, unread_;

    // An improviser may ask for the ledger, while a table that holds the ledger asks for its script. With one lock for
    // both, each could wait for the other.
    std::mutex improvising_;
    Improviser improviser_;
};
}  // namespace standin
