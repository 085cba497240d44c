/*
 * Moves through phases, from flares or gathering speed over the laps and free running to the stop.
 * `delay` sets the pace, and the trail grows as it shrinks.
 */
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

LampRun::Events LampRun::tick() {
    Events events;
    // Takes one step a tick. With an eager rule, a step that changes the phase is followed by one
    // of the new phase in the same tick.
    for (Phase before = Phase::resting; phase != before && running() && (before == Phase::resting || rule.eager);) {
        before = phase;
        if (!countDelay()) break;
        if (before == Phase::flaring) flare(events);
        if (before == Phase::laps) lap(events);
        if (before == Phase::cruising) cruise(events);
        if (before == Phase::slowing) slow(events);
    }
    return events;
}

bool LampRun::countDelay() {
    waited = waited == delay ? 0 : waited + 1;
    return waited == 0;
}

void LampRun::advance(Events& events) {
    events.light = {head, longestTrail - delay};
    head = (head + 1) % lamps;
}

void LampRun::flare(Events& events) {
    events.light = {head, flares[count], true};
    if (++count < std::ssize(flares)) return;
    phase = Phase::laps;
    delay = count = 0;
}

void LampRun::lap(Events& events) {
    delay = std::max(0, delay - 1);
    advance(events);
    if (head != 0 || ++count < 2) return;
    phase = Phase::cruising;
    events.lapsDone = true;
}

void LampRun::cruise(Events& events) {
    advance(events);
    if (!target) return;
    // `head` is the next lamp to light. With 24 lamps and target 5, slowing begins when it is 19,
    // and eleven steps light 19 to 5.
    if (how == Stop::slowed && (head + longestTrail) % lamps == *target) phase = Phase::slowing;
    if (how == Stop::sudden && head == *target) phase = Phase::resting, events.stopped = true;
}

void LampRun::slow(Events& events) {
    advance(events);
    events.slowing = true;
    if (delay++ < longestTrail) return;
    phase = Phase::resting;
    events.stopped = true;
    // Without this, the next run would begin one lamp after the winner.
    if (!rule.eager) head = *target;
}

}  // namespace boards
