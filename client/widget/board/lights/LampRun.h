// Calculates how the light runs around the ring of lamps, tick by tick. It draws nothing. Lamps are counted from 0.
#pragma once

#include "records/boards/LightSpec.h"

#include <optional>

namespace boards {

class LampRun {
public:
    // The most lamps that are lit behind the light; also how many lamps before its target the light gets slower.
    static constexpr int longestTrail = 10;

    struct Light {
        int head, trail;
        bool flaring = false;  // the light flares before it starts to move
    };
    struct Events {
        std::optional<Light> light;  // the lamps to light; empty in a tick in which nothing changes
        bool slowing = false;
        bool lapsDone = false;  // the first laps are over, so the light can stop from now on
        bool stopped = false;   // the light has stopped on its target
    };

    LampRun(const RunRule& rule, int lamps) : rule(rule), lamps(lamps) {}

    void startFrom(int lamp) { head = lamp; }
    // The light first flares if `rule` says so. Then it runs past the end of the ring twice, and goes on until `aim`
    // gives it a target.
    void start();
    void resume();  // continues after a stop, at full speed

    enum class Stop { slowed, sudden };
    void aim(int lamp, Stop);

    Events tick();
    bool running() const { return phase != Phase::resting; }

private:
    enum class Phase { resting, flaring, laps, cruising, slowing };

    bool countDelay();  // true: the delay before the next step is over
    void advance(Events&);
    void flare(Events&);
    void lap(Events&);
    void cruise(Events&);
    void slow(Events&);

    const RunRule rule;
    const int lamps;
    Phase phase = Phase::resting;
    int head = 0;               // the next lamp to light
    int delay = 0, waited = 0;  // `delay`: the ticks between two steps; `waited`: how many of them have passed
    int count = 0;              // counts the flares first, and then the laps
    std::optional<int> target;
    Stop how = Stop::slowed;
};

}  // namespace boards
