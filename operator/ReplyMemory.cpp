#include "operator/ReplyMemory.h"

namespace standin {
std::optional<ReplyMemory::Reply> ReplyMemory::reply(const std::string& id, const std::string& content,
                                                     std::function<Reply()> act) {
    std::shared_future<Reply> reply;
    {
        const std::lock_guard lock(mutex_);
        auto& entry = answered_[id];
        if (!entry.reply.valid()) {
            // Deferred: runs in the first thread that asks for the value, while the others wait for it.
            entry = {content, std::async(std::launch::deferred, std::move(act)).share()};
            order_.push_back(id);
        } else if (entry.content != content) {
            return std::nullopt;
        }
        reply = entry.reply;
        if (order_.size() > capacity_) {
            answered_.erase(order_.front());
            order_.pop_front();
        }
    }
    return reply.get();
}
}  // namespace standin
