/*
 * Runs each request's action at most once and gives its result to every repeat with the same
 * content. The lock covers only the lookup: the action runs after the lock is released, so a slow
 * one holds up only those who wait for the same reply.
 */
#include "operator/ReplyMemory.h"

namespace standin {
namespace {
constexpr std::size_t keptReplies = 1024;  // for each session
}

std::optional<ReplyMemory::Reply> ReplyMemory::reply(const std::string& session, const std::string& id,
                                                     const std::string& content, std::function<Reply()> act) {
    std::shared_future<Reply> reply;
    {
        const std::lock_guard lock(mutex_);
        if (!sessions_.contains(session))
            std::erase_if(sessions_, [this](const auto& old) { return !goesOn_(old.first); });
        auto& [answered, latest] = sessions_[session];
        const auto [known, fresh] = answered.try_emplace(id);
        auto& entry = known->second;
        if (fresh) {
            // Deferred: the first thread that needs the reply runs `act`, and others wait for the result.
            entry = {content, std::async(std::launch::deferred, std::move(act)).share()};
            latest.push_back(&entry);
        } else if (entry.content != content || !entry.reply.valid()) {
            return std::nullopt;
        }
        reply = entry.reply;
        // Only the future is dropped. The id stays, so a late repeat gets nothing instead of
        // running `act` again.
        if (latest.size() > keptReplies) {
            latest.front()->reply = {};
            latest.pop_front();
        }
    }
    return reply.get();
}
}  // namespace standin
