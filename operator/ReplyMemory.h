// Answers a request that is sent again with the reply of the first time, so that nothing is done twice.
#pragma once

#include <deque>
#include <functional>
#include <future>
#include <map>
#include <mutex>
#include <optional>
#include <string>

namespace standin {
class ReplyMemory {
public:
    explicit ReplyMemory(std::size_t capacity) : capacity_(capacity) {}

    // Calls `act` only for a new `id`; whoever comes again meanwhile waits for its reply. Nothing, when the `id` was
    // used with another `content`.
    std::optional<std::string> reply(const std::string& id, const std::string& content,
                                     std::function<std::string()> act);

private:
    struct Answered {
        std::string content;
        std::shared_future<std::string> reply;
    };

    std::size_t capacity_;
    std::mutex mutex_;
    std::map<std::string, Answered> answered_;
    std::deque<std::string> order_;  // oldest first
};
}  // namespace standin
