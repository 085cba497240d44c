// The stand-in's time. In tests it is turned by hand, so that nobody sleeps.
#pragma once

#include <chrono>
#include <condition_variable>
#include <mutex>
#include <set>

namespace standin {
class Clock {
public:
    using Time = std::chrono::milliseconds;  // since the start
    enum class Turned { byItself, byHand };

    explicit Clock(Turned turned) : turned_(turned) {}

    Time now() const;
    void advance(Time by);
    void wait(Time length);
    int waiting() const;  // how many threads are in `wait` and have time left
    void stop();          // ends every `wait`, also those to come

private:
    Time at() const;

    const Turned turned_;
    const std::chrono::steady_clock::time_point start_ = std::chrono::steady_clock::now();
    mutable std::mutex mutex_;
    std::condition_variable turn_;
    Time advanced_{0};
    std::multiset<Time> ends_;  // of all that wait
    bool stopped_ = false;
};
}  // namespace standin
