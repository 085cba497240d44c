// How many ticks to run for each frame of the display, so that time passes evenly on every display.
#pragma once

#include "engine/motion/Ticker.h"

#include <algorithm>
#include <cmath>

class FramePace {
public:
    // The most ticks after a stall; without a limit, a phone that wakes up would send a burst of requests.
    static constexpr int mostTicks = 15;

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
    double owed = 0;  // ticks still to run: a fraction, at most half of one either way
};
