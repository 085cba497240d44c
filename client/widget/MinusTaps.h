// The taps on a MINUS after whose lowest bet comes the highest. Many players tap there, without looking, until they
// must have the lowest bet. They mustn't pay the highest, so only a tap after a pause leads there. Taps on a button
// beside MINUS count, too, since a finger may slip from there.
#pragma once

#include "engine/motion/Ticker.h"

#include <utility>

class MinusTaps {
public:
    // To be called for each tap. Returns whether the player keeps the lowest bet, if he has it.
    bool goOn() {
        const std::int64_t before = std::exchange(latest, Ticker::current().now());
        return latest - before < ticksOf(0.6);
    }

private:
    std::int64_t latest = -ticksPerSecond;
};
