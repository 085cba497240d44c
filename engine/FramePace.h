// Decides how many ticks to run for each frame of the display, so that time passes evenly on every display.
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
        // On a display with nearly sixty frames a second, each frame gets exactly one tick. Otherwise motion would
        // stutter.
        if (std::abs(passed - 1) < .02) return 1;
        owed += passed;
        const double whole = std::round(owed);
        owed -= whole;
        return int(std::min<double>(whole, mostTicks));
    }

private:
    double owed = 0;  // the part of a tick by which the ticks lag behind, at most a half; below 0: they are ahead
};
