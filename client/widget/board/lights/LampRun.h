// Calculates how the light runs around the ring, tick by tick, and draws nothing. Lamps count from 0.
#pragma once

#include "records/boards/LightSpec.h"

#include <optional>

namespace boards {

class LampRun {
public:
    static constexpr int longestTrail = 10;  // in lamps; the light slows down over as many lamps

    struct Light {
        int head, trail;
        bool flaring = false;  // the light flares before it starts to move
    };
    struct Beat {
        std::optional<Light> light;  // empty until the light has made a step
        bool slowing = false;
        bool lapsDone = false;  // from now on the light can stop
        bool stopped = false;   // the light has stopped on its target
    };

    LampRun(const RunRule& rule, int lamps) : rule(rule), lamps(lamps) {}

    void restAt(int lamp) { head = lamp; }
    void start();   // the light flares, runs two laps, and then goes on until `aim` gives it a target
    void resume();  // runs on after a stop, at full speed

    enum class Stop { slowed, sudden };
    void aim(int lamp, Stop);

    Beat tick();
    bool running() const { return phase != Phase::resting; }

private:
    enum class Phase { resting, flaring, laps, cruising, slowing };

    bool steps();
    void advance(Beat&);
    void flare(Beat&);
    void lap(Beat&);
    void cruise(Beat&);
    void slow(Beat&);

    const RunRule rule;
    const int lamps;
    Phase phase = Phase::resting;
    int head = 0;               // the next lamp to light
    int delay = 0, waited = 0;  // ticks between two steps
    int count = 0;              // of flares, then of laps
    std::optional<int> target;
    Stop how = Stop::slowed;
};

}  // namespace boards
