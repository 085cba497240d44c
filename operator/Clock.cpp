#include "operator/Clock.h"

#include <iterator>

namespace standin {
Clock::Time Clock::at() const {
    if (turned_ == Turned::byHand) return advanced_;
    return advanced_ + std::chrono::duration_cast<Time>(std::chrono::steady_clock::now() - start_);
}

Clock::Time Clock::now() const {
    const std::lock_guard lock(mutex_);
    return at();
}

void Clock::advance(Time by) {
    const std::lock_guard lock(mutex_);
    advanced_ += by;
    turn_.notify_all();
}

void Clock::wait(Time length) {
    std::unique_lock lock(mutex_);
    const auto until = at() + length;
    const auto mine = ends_.insert(until);
    while (!stopped_ && at() < until) {
        if (turned_ == Turned::byHand) {
            turn_.wait(lock);
        } else {
            turn_.wait_for(lock, until - at());
        }
    }
    ends_.erase(mine);
}

int Clock::waiting() const {
    const std::lock_guard lock(mutex_);
    return int(std::distance(ends_.upper_bound(at()), ends_.end()));
}

void Clock::stop() {
    const std::lock_guard lock(mutex_);
    stopped_ = true;
    turn_.notify_all();
}
}  // namespace standin
