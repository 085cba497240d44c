// Notices quick taps in a row on the buttons that choose a bet. After the lowest bet, MINUS leads to the highest. Many
// players tap MINUS without looking, and don't want the highest, so only a tap after a pause chooses it.
#pragma once

#include "engine/motion/Ticker.h"

#include <utility>

class QuickTaps {
public:
    // To be called for each tap. Returns whether it follows the last one without a pause.
    bool goOn() {
        const std::int64_t before = std::exchange(latest, Ticker::current().now());
        return latest - before < ticksOf(0.6);
    }

private:
    std::int64_t latest = -ticksPerSecond;
};
