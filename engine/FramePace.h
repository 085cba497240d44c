// How many ticks a display frame is worth, so that time goes on evenly on every display.
#pragma once

#include "engine/motion/Ticker.h"

#include <algorithm>
#include <cmath>

class FramePace {
public:
    static constexpr int mostTicks = 15;  // after a stall; the rest is dropped, or a phone that wakes up sends a burst

    int ticks(double secondsSinceLastFrame) {
        const double passed = secondsSinceLastFrame * ticksPerSecond;
        // A display of nearly sixty pictures a second gets exactly one tick for each, or motion would stutter.
        if (std::abs(passed - 1) < .02) return 1;
        owed += passed;
        const double whole = std::round(owed);
        owed -= whole;
        return int(std::min<double>(whole, mostTicks));
    }

private:
    double owed = 0;  // ticks, within half of one
};
