// Faults of the server, made at random, and a check of the calls that the client makes meanwhile. An unlucky server
// books correctly, but each reply may come at the wrong moment or lack a field. A raging server also replies late or
// never, refuses calls, or sends damaged replies.
#pragma once

#include "tour/World.h"

#include <map>
#include <mutex>
#include <string>
#include <vector>

class ServerFaults {
public:
    ServerFaults(World&, std::uint64_t seed);  // calm at first
    ~ServerFaults();

    enum class Mood { calm, unlucky, raging };
    void setMood(Mood);

    std::string bookedTwice() const;    // the action whose stake was booked twice; empty if there was none
    standin::Call latest() const;       // the latest call of a game
    bool latestIsWhole() const;         // the reply to `latest` has all its fields
    int gameCalls() const;              // how many calls games have made
    std::vector<standin::Call> take();  // the calls since the last `take`, repeated ones included

private:
    // Each action has random numbers of its own, so the result doesn't depend on which of two calls arrives first.
    struct Luck {
        standin::Random random;
        int calls = 0;
    };
    struct Latest {
        standin::Call call;
        standin::Clock::Time answered{};  // the client waits for the reply until then
        bool whole = true;
    };

    standin::Script scriptFor(const standin::Call&);
    standin::Script makeUp(const standin::Call&);
    void watch(const standin::Call&, const standin::Script&);
    void damageLines(std::string& lines);

    standin::Operator& server;
    MemoryConnections& connections;
    const std::uint64_t seed;
    standin::Random luckOfConnections;

    mutable std::mutex mutex;  // calls arrive on the server's threads
    Mood mood = Mood::calm;
    std::map<std::string, Luck> luck;
    std::map<std::string, standin::Script> faultsGiven;  // by request id, for requests that the client repeats
    std::vector<standin::Call> newCalls;
    Latest newest;  // the latest call that a game has made
    std::string actionBookedTwice;
    int callsOfGames = 0;
};
