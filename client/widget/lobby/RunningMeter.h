// Two ways to count up the amount of a jackpot between two polls, so that it seems to grow all the time. The shown
// amount falls only if the server sends a smaller one than before.
#pragma once

#include "client/global.h"
#include "engine/motion/Ticker.h"
#include "records/Money.h"

#include <algorithm>
#include <optional>
#include <utility>

// The ticks between two amounts from the server.
inline int pollTicks() { return ticksOf(global.pollInterval() / 1000.); }

// This meter reaches the first amount after `leadTicks`, and each later amount when the next poll is due. A small first
// amount counts in smaller steps, so that it begins at 0.
class RunningMeter {
public:
    RunningMeter() = default;
    RunningMeter(Money target, Money most, int leadTicks = 2 * ticksPerSecond)
        : target(target),
          step(std::min(double(most), double(target) / leadTicks)),
          counted(double(target) - step * leadTicks) {}

    void retarget(std::optional<Money> amount);  // without an amount, the meter goes on as before
    // To be called when the meter comes back into sight. The player may have seen newer amounts in a game meanwhile, so
    // the meter stands at the newest amount, and at the next one as soon as that comes.
    void comeBack();
    void tick() { counted += step; }
    Money shown() const { return Money(counted); }

private:
    Money target = 0;
    double step = 0, counted = 0;  // a small jackpot grows by less than 0.01 a tick
    bool hasComeBack = false;      // since the latest amount
};

inline void RunningMeter::retarget(std::optional<Money> amount) {
    if (!amount) return;
    const Money least = std::exchange(hasComeBack, false) ? *amount : target;
    counted = *amount < target ? double(*amount) : std::max(counted, double(least));
    step = std::max(0., double(*amount) - counted) / pollTicks();
    target = *amount;
}

inline void RunningMeter::comeBack() {
    counted = std::max(counted, double(target));
    hasComeBack = true;
}

// This meter restarts its count a little below each new amount. The shown amount stands still until the count has
// caught up with it.
class RestartingMeter {
public:
    explicit RestartingMeter(Money step) : step(step) {}

    void retarget(std::optional<Money> amount);  // without an amount, the meter goes on as before
    void tick() { shown_ = std::max(shown_, counted += step); }
    Money shown() const { return shown_; }

private:
    static constexpr Money lead = 2400;

    Money step, target = 0, counted = 0, shown_ = 0;
};

inline void RestartingMeter::retarget(std::optional<Money> amount) {
    if (!amount) return;
    counted = std::max<Money>(0, *amount - lead);
    if (*amount < target) shown_ = counted;
    target = *amount;
}
