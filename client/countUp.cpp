/*
 * Counts with a repeating clock call, which holds a shared handle to itself so that it can cancel
 * itself at the end.
 */
#include "client/countUp.h"

#include "engine/motion/Clock.h"

#include <algorithm>

void countUp(Scope& scope, Money amount, Money step, std::function<void(Money)> show, Done done) {
    const auto count = std::make_shared<Clock::Call>();
    *count = scope.clock().after(
        1.0 / ticksPerSecond,
        [=, moved = Money{0}]() mutable {
            // An amount of 250 in steps of 100 shows 100, 200 and 250. A step of 0 counts as 1, or
            // the count would never end.
            moved = std::min(moved + std::max<Money>(step, 1), amount);
            show(moved);
            if (moved < amount) return;
            count->cancel();
            if (done) done();
        },
        0);
}
