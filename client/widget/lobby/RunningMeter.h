// A jackpot that grows before the player's eyes: it reaches each new amount after two seconds and then goes on at the
// same pace until the next one is known.
#pragma once

#include "records/Money.h"

class RunningMeter {
public:
    RunningMeter() = default;
    RunningMeter(Money target, Money step) : target(target), shown_(target - step * ticks), step(step) {}

    void retarget(Money amount);
    void tick() { shown_ += step; }
    Money shown() const { return shown_; }

private:
    static constexpr Money ticks = 120;

    Money target = 0, shown_ = 0, step = 0;
};

inline void RunningMeter::retarget(Money amount) {
    shown_ = target;
    step = (amount - target) / ticks;
    target = amount;
}
