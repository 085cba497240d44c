/*
 * Keeps the time that requests are answered with, and lets threads sleep until a given time. One
 * mutex guards the advance, the sleepers and the stop flag; advance() and stop() wake all
 * sleepers, and each then checks for itself whether it is done.
 */
#include "operator/Clock.h"

#include <algorithm>

namespace standin {
namespace {
// Unlike a steady clock, this one goes on while the machine sleeps, as the clock of a real operator does.
Clock::Time sinceBoot() {
    timespec now{};
    clock_gettime(CLOCK_BOOTTIME, &now);
    return std::chrono::seconds(now.tv_sec) + std::chrono::milliseconds(now.tv_nsec / 1'000'000);
}
}  // namespace

std::time_t wednesdayNoon() {
    std::tm noon{};
    // The month stays 0, which is January, and -1 lets mktime() find out about daylight saving
    // time.
    noon.tm_year = 2027 - 1900, noon.tm_mday = 6, noon.tm_hour = 12, noon.tm_isdst = -1;
    return std::mktime(&noon);
}

Clock::Clock(Turned turned) : turned_(turned), start_(sinceBoot()) {}

// Callers must hold the mutex. For example, 30 s after the start and with 5 s advanced, a clock
// that turns by itself is at 35 s, one turned by hand at 5 s.
Clock::Time Clock::at() const { return turned_ == Turned::byHand ? advanced_ : advanced_ + sinceBoot() - start_; }

Clock::Time Clock::now() const {
    const std::lock_guard lock(mutex_);
    return at();
}

void Clock::advance(Time by) {
    const std::lock_guard lock(mutex_);
    advanced_ += by;
    turn_.notify_all();
}

void Clock::waitUntil(Time until, const std::function<bool()>& awaited) {
    std::unique_lock lock(mutex_);
    // A list keeps this iterator valid while other threads come and go. The entry only refers to
    // `awaited`, so it must be erased before this call returns.
    const auto mine = sleepers_.insert(sleepers_.end(), {until, awaited});
    while (!stopped_ && at() < until) {
        if (turned_ == Turned::byHand) {
            turn_.wait(lock);
        } else {
            turn_.wait_for(lock, until - at());
        }
    }
    sleepers_.erase(mine);
}

int Clock::waiting() const {
    const std::lock_guard lock(mutex_);
    // `awaited` runs while the mutex is held, so it must not call the clock, or it would wait for
    // itself.
    return int(
        std::ranges::count_if(sleepers_, [this](const Sleeper& one) { return one.until > at() && one.awaited(); }));
}

void Clock::stop() {
    const std::lock_guard lock(mutex_);
    stopped_ = true;
    turn_.notify_all();
}
}  // namespace standin
