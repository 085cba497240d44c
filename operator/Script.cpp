/*
 * Reads scripts from JSON and hands each out as many times as it says. `add` sorts a script by
 * what it changes: the work on the request, the reply, or a connection that closes unread. Each
 * take method then searches one list, oldest script first. An improviser stands apart from these
 * lists and has its own lock.
 */
#include "operator/Script.h"

#include <algorithm>
#include <utility>

namespace standin {
std::optional<Script> Script::from(const nlohmann::json& json) {
    constexpr std::pair<std::string_view, Drop> drops[] = {
        {"", Drop::no}, {"unread", Drop::unread}, {"unanswered", Drop::unanswered}, {"halfway", Drop::halfway}};
    try {
        // A missing "drop" counts as the empty name, which means `Drop::no`. An unknown name gives
        // nothing, as does a member of the wrong type, which throws.
        const auto drop = std::ranges::find(drops, json.value("drop", ""), &std::pair<std::string_view, Drop>::first);
        if (drop == std::end(drops)) return std::nullopt;
        Script script{.module = json.value("module", ""),
                      .action = json.value("action", ""),
                      .gameid = json.value("gameid", ""),
                      .times = json.value("times", 1),
                      .outcome = json.value("outcome", ""),
                      .status = json.value("status", ""),
                      .error = json.value("error", ""),
                      .delay = Clock::Time(json.value("delay", 0)),
                      .drop = drop->second};
        if (json.contains("body")) script.body = json.at("body").get<std::string>();
        return script;
    } catch (const nlohmann::json::exception&) { return std::nullopt; }
}

void Scripts::add(const Script& script) {
    const std::lock_guard lock(mutex_);
    // A script that both delays the request and spoils the reply is copied into two lists. Each
    // copy counts its own `times`, so the two effects are used up separately.
    if (!script.outcome.empty() || !script.status.empty() || script.delay.count() > 0) forOperator_.push_back(script);
    if (script.drop == Drop::unread) {
        unread_.push_back(script);
    } else if (script.drop != Drop::no || script.body || script.edit) {
        forReply_.push_back(script);
    }
}

void Scripts::improvise(Improviser improviser) {
    const std::lock_guard lock(improvising_);
    improviser_ = std::move(improviser);
}

std::optional<Script> Scripts::improvised(const Call& call) {
    const std::lock_guard lock(improvising_);
    // The improviser runs with the lock held, so it must not call `improvise` or `improvised`
    // itself.
    return improviser_ ? std::optional(improviser_(call)) : std::nullopt;
}

std::optional<Script> Scripts::take(std::list<Script>& scripts, std::string_view module, std::string_view action,
                                    std::string_view gameid) {
    const std::lock_guard lock(mutex_);
    const auto fits = [](std::string_view wanted, std::string_view given) { return wanted.empty() || wanted == given; };
    const auto found = std::ranges::find_if(scripts, [&](const Script& script) {
        return fits(script.module, module) && fits(script.action, action) && fits(script.gameid, gameid);
    });
    if (found == scripts.end()) return std::nullopt;
    // Copied first, because `erase` destroys the original. With `times` 2, the script stays for
    // one more request; with 1 or less, this was its last use.
    const auto script = *found;
    if (--found->times <= 0) scripts.erase(found);
    return script;
}

std::optional<Script> Scripts::takeForOperator(std::string_view module, std::string_view action,
                                               std::string_view gameid) {
    return take(forOperator_, module, action, gameid);
}

std::optional<Script> Scripts::takeForReply(std::string_view module, std::string_view action, std::string_view gameid) {
    return take(forReply_, module, action, gameid);
}

bool Scripts::takeUnread() {
    const std::lock_guard lock(mutex_);
    if (unread_.empty()) return false;
    if (--unread_.front().times <= 0) unread_.pop_front();
    return true;
}
}  // namespace standin
