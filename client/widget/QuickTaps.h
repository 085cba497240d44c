// Taps in a row on the buttons that choose a bet. Many players tap MINUS, without looking, until they must have the
// lowest bet. The highest follows it, and they mustn't pay that, so only a tap after a pause leads there.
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
