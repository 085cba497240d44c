// Answers a request that is sent again with the reply of the first time, so that nothing is done twice.
#pragma once

#include "operator/Clock.h"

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
    struct Reply {
        std::string text;
        Clock::Time due;  // nobody gets it earlier
    };

    explicit ReplyMemory(std::size_t capacity) : capacity_(capacity) {}

    // Calls `act` only for a new `id`; whoever comes again meanwhile waits for its reply. Nothing, when the `id` was
    // used with another `content`.
    std::optional<Reply> reply(const std::string& id, const std::string& content, std::function<Reply()> act);

private:
    struct Answered {
        std::string content;
        std::shared_future<Reply> reply;
    };

    std::size_t capacity_;
    std::mutex mutex_;
    std::map<std::string, Answered> answered_;
    std::deque<std::string> order_;  // oldest first
};
}  // namespace standin
