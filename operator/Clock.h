// The stand-in's time. Tests advance it by hand, so that they never sleep.
#pragma once

#include <chrono>
#include <condition_variable>
#include <ctime>
#include <functional>
#include <list>
#include <mutex>

namespace standin {
std::time_t wednesdayNoon();  // 6 January 2027 in this machine's time zone, when tests begin

class Clock {
public:
    using Time = std::chrono::milliseconds;  // since the clock was created
    enum class Turned { byItself, byHand };

    explicit Clock(Turned);

    Time now() const;
    void advance(Time by);
    // `awaited` returns whether a client still waits for this thread.
    void waitUntil(Time, const std::function<bool()>& awaited);
    int waiting() const;  // how many threads are in `waitUntil`, haven't reached their time, and are still awaited
    void stop();          // ends all calls of `waitUntil`, also future ones

private:
    struct Sleeper {
        Time until;
        const std::function<bool()>& awaited;
    };

    Time at() const;

    const Turned turned_;
    const Time start_;
    mutable std::mutex mutex_;
    std::condition_variable turn_;
    Time advanced_{0};
    std::list<Sleeper> sleepers_;
    bool stopped_ = false;
};
}  // namespace standin
