// Remembers replies. If a request is sent again, it gets the same reply, and isn't carried out a second time.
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
        Clock::Time due;  // the reply isn't sent earlier
    };

    // `goesOn` returns whether a session still lasts. The ids of a session's requests are kept until it ends: otherwise
    // somebody who has recorded a bet on its way to the server could place the bet again.
    explicit ReplyMemory(std::function<bool(const std::string& session)> goesOn) : goesOn_(std::move(goesOn)) {}

    // Calls `act` only for a new `id`. If the same request comes while `act` still runs, it waits for the same reply.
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
