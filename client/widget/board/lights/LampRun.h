// How the light runs round its ring, a tick at a time and without a picture. Lamps count from 0.
#pragma once

#include "records/boards/LightSpec.h"

#include <optional>

namespace boards {

class LampRun {
public:
    static constexpr int longestTrail = 10;  // in lamps; the light slows down over as many lamps

    struct Light {
        int head, trail;
        bool flaring = false;  // on the spot, before it sets out
    };
    struct Beat {
        std::optional<Light> light;  // where the light is, if it has made a step
        bool slowing = false;
        bool lapsDone = false;  // from now on it can stop
        bool stopped = false;   // on the lamp that it was aimed at
    };

    LampRun(const RunRule& rule, int lamps) : rule(rule), lamps(lamps) {}

    void restAt(int lamp) { head = lamp; }
    void start();   // flares, then two laps, then round and round until it is aimed
    void resume();  // after a stop, at full speed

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
    int head = 0;               // the next lamp that it lights
    int delay = 0, waited = 0;  // ticks between two steps
    int count = 0;              // of flares, then of laps
    std::optional<int> target;
    Stop how = Stop::slowed;
};

}  // namespace boards
