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
        Clock::Time due;  // nobody gets the reply earlier
    };

    // `goesOn` tells whether a session still lasts. Until it ends, the ids of all its requests are kept: otherwise
    // somebody who has recorded a bet on its way could place it again.
    explicit ReplyMemory(std::function<bool(const std::string& session)> goesOn) : goesOn_(std::move(goesOn)) {}

    // Calls `act` only for a new `id`. A request that comes again while `act` still runs waits for the same reply.
    // Returns nothing if the `id` was used with another `content`, or so long ago that the reply is forgotten.
    std::optional<Reply> reply(const std::string& session, const std::string& id, const std::string& content,
                               std::function<Reply()> act);

private:
    struct Answered {
        std::string content;
        std::shared_future<Reply> reply;
    };
    struct Session {
        std::map<std::string, Answered> answered;
        std::deque<Answered*> latest;  // the requests whose replies are still kept, oldest first
    };

    std::function<bool(const std::string&)> goesOn_;
    std::mutex mutex_;
    std::map<std::string, Session> sessions_;
};
}  // namespace standin
