// Makes the server misbehave, and watches the client's calls. An unlucky server books correctly, but each reply may
// come at the wrong moment, or lack a field. A raging one replies late, never, with refusals or with damaged replies.
#pragma once

#include "tour/World.h"

#include <map>
#include <mutex>
#include <string>
#include <vector>

class Mischief {
public:
    Mischief(World&, std::uint64_t seed);  // calm at first
    ~Mischief();

    enum class Mood { calm, unlucky, raging };
    void be(Mood);

    std::string bookedTwice() const;    // the action whose stake was booked twice; empty: none
    standin::Call latest() const;       // the latest call of a game
    bool latestIsWhole() const;         // the reply to `latest` lacks no field
    int gameCalls() const;              // how many calls games have made
    std::vector<standin::Call> take();  // the calls since the last `take`, repeated ones included

private:
    struct Luck {  // each action has its own, so that it doesn't matter which of two calls arrives first
        standin::Random random;
        int calls = 0;
    };
    struct Latest {
        standin::Call call;
        standin::Clock::Time answered{};  // until then the client is waiting for the reply
        bool whole = true;
    };

    standin::Script scriptFor(const standin::Call&);
    standin::Script makeUp(const standin::Call&);
    void watch(const standin::Call&, const standin::Script&);
    void spoil(std::string& mail);

    standin::Operator& server;
    MemoryLines& lines;
    const std::uint64_t seed;
    standin::Random luckOfLines;

    mutable std::mutex mutex;  // calls arrive on the server's threads
    Mood mood = Mood::calm;
    std::map<std::string, Luck> luck;
    std::map<std::string, standin::Script> given;  // by request id, for requests that are sent again
    std::vector<standin::Call> asked;
    Latest newest;  // of the calls of games
    std::string twice;
    int ofGames = 0;
};
