#include "client/widget/board/lights/LampRun.h"

#include <algorithm>

namespace boards {

namespace {
constexpr int flares[] = {1, 2, 3, 4, 3, 2, 1, 0, 2, 4, 6, 4, 2, 0, 2, 4, 6, 8, 6, 4, 2, 0}, flareDelay = 2;
}

void LampRun::start() {
    const bool flaring = rule.prelude == RunRule::revsUp;
    phase = flaring ? Phase::flaring : Phase::laps;
    delay = flaring ? flareDelay : longestTrail;
    waited = count = 0;
    target.reset();
}

void LampRun::resume() {
    phase = Phase::cruising;
    delay = waited = 0;
    target.reset();
}

void LampRun::aim(int lamp, Stop stop) {
    target = lamp;
    how = stop;
}

LampRun::Beat LampRun::tick() {
    Beat beat;
    for (Phase before = Phase::resting; phase != before && running() && (before == Phase::resting || rule.eager);) {
        before = phase;
        if (!steps()) break;
        if (before == Phase::flaring) flare(beat);
        if (before == Phase::laps) lap(beat);
        if (before == Phase::cruising) cruise(beat);
        if (before == Phase::slowing) slow(beat);
    }
    return beat;
}

bool LampRun::steps() {
    waited = waited == delay ? 0 : waited + 1;
    return waited == 0;
}

void LampRun::advance(Beat& beat) {
    beat.light = {head, longestTrail - delay};
    head = (head + 1) % lamps;
}

void LampRun::flare(Beat& beat) {
    beat.light = {head, flares[count], true};
    if (++count < std::ssize(flares)) return;
    phase = Phase::laps;
    delay = count = 0;
}

void LampRun::lap(Beat& beat) {
    delay = std::max(0, delay - 1);
    advance(beat);
    if (head != 0 || ++count < 2) return;
    phase = Phase::cruising;
    beat.lapsDone = true;
}

void LampRun::cruise(Beat& beat) {
    advance(beat);
    if (!target) return;
    if (how == Stop::slowed && (head + longestTrail) % lamps == *target) phase = Phase::slowing;
    if (how == Stop::sudden && head == *target) phase = Phase::resting, beat.stopped = true;
}

void LampRun::slow(Beat& beat) {
    advance(beat);
    beat.slowing = true;
    if (delay++ < longestTrail) return;
    phase = Phase::resting;
    beat.stopped = true;
    if (!rule.eager) head = *target;
}

}  // namespace boards
