// A script tells the operator how to treat a request: what to draw, to refuse it, to answer late or not at all. So
// tests reach what chance and a healthy network seldom bring.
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
    unread,      // the connection closes before anything is read; fits every request
    unanswered,  // the request is carried out, its reply never sent
    halfway,     // half of the reply is sent
};

struct Script {
    // Which requests it is for; an empty field fits all. An asset pack has the module "packs" and its remote path as
    // action.
    std::string module{}, action{}, gameid{};
    int times = 1;

    // What the operator does with the request.
    std::string outcome{};          // of the next draw; each game module says which it knows
    std::string status{}, error{};  // refuses the request with these
    Clock::Time delay{0};           // how long the operator works on the request

    // What happens to the reply on its way.
    Drop drop = Drop::no;
    std::optional<std::string> body{};            // is sent instead of the reply
    std::function<void(nlohmann::json&)> edit{};  // changes the reply

    // Nothing, when it isn't a script.
    static std::optional<Script> from(const nlohmann::json& json);
};

// Makes up a script for each call that arrives, also for one that is sent again. Asked by one thread at a time.
using Improviser = std::function<Script(const Call&)>;

class Scripts {
public:
    void add(const Script& script);
    void improvise(Improviser);  // takes the place of the scripts that were added; empty: they are used again

    std::optional<Script> improvised(const Call&);

    // Each gives the next script that fits, and counts it as used once: `takeForOperator` one that says what the
    // operator does with the request, `takeForLine` one that spoils the reply on its way. A request that is sent again
    // is answered from memory, so only the latter are for it.
    std::optional<Script> takeForOperator(std::string_view module, std::string_view action, std::string_view gameid);
    std::optional<Script> takeForLine(std::string_view module, std::string_view action, std::string_view gameid);
    bool takeUnread();

private:
    std::optional<Script> take(std::list<Script>& scripts, std::string_view module, std::string_view action,
                               std::string_view gameid);

    std::mutex mutex_;
    std::list<Script> forOperator_, forLine_, unread_;
    Improviser improviser_;
};
}  // namespace standin
