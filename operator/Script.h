// Makes something happen that chance or a healthy network would bring too rarely.
#pragma once

#include "operator/Clock.h"

#include <nlohmann/json.hpp>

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
    // Which requests; an empty field fits all. An asset pack has the module "packs" and its remote path as action.
    std::string module{}, action{}, gameid{};
    int times = 1;

    // What the operator does.
    std::string outcome{};          // of the next draw; each game module says which it knows
    std::string status{}, error{};  // refuses the request with these
    Clock::Time delay{0};           // works so long on it

    // What the line does.
    Drop drop = Drop::no;
    std::optional<std::string> body{};  // is sent instead of the reply

    // Nothing, when it isn't a script.
    static std::optional<Script> from(const nlohmann::json& json);
};

class Scripts {
public:
    void add(const Script& script);

    // The next script that fits, one use less. A request that is only sent again meets the line, not the operator.
    std::optional<Script> takeForOperator(std::string_view module, std::string_view action, std::string_view gameid);
    std::optional<Script> takeForLine(std::string_view module, std::string_view action, std::string_view gameid);
    bool takeUnread();

private:
    std::optional<Script> take(std::list<Script>& scripts, std::string_view module, std::string_view action,
                               std::string_view gameid);

    std::mutex mutex_;
    std::list<Script> forOperator_, forLine_, unread_;
};
}  // namespace standin
