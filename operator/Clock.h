// The stand-in's time. In tests it is turned by hand, so that nobody sleeps.
#pragma once

#include <chrono>
#include <condition_variable>
#include <ctime>
#include <functional>
#include <list>
#include <mutex>

namespace standin {
std::time_t wednesdayNoon();  // 6 January 2027 in this machine's zone: where tests begin

class Clock {
public:
    using Time = std::chrono::milliseconds;  // since the clock was made
    enum class Turned { byItself, byHand };

    explicit Clock(Turned turned) : turned_(turned) {}

    Time now() const;
    void advance(Time by);
    void waitUntil(Time, const std::function<bool()>& awaited);  // `awaited`: whether somebody waits for this thread
    int waiting() const;  // how many threads wait, have time left and are awaited
    void stop();          // ends every wait, also those to come

private:
    struct Sleeper {
        Time until;
        const std::function<bool()>& awaited;
    };

    Time at() const;

    const Turned turned_;
    const std::chrono::steady_clock::time_point start_ = std::chrono::steady_clock::now();
    mutable std::mutex mutex_;
    std::condition_variable turn_;
    Time advanced_{0};
    std::list<Sleeper> sleepers_;
    bool stopped_ = false;
};
}  // namespace standin
