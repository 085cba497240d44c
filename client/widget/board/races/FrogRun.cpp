/*
 * Moves the frogs in two phases. They swim at their own speeds, some with a rest, until one
 * reaches `lastStretch`; then they get new speeds, which let the winner catch up. Each `step`
 * first wakes the frogs that have rested long enough, then runs one phase.
 */
#include "client/widget/board/races/FrogRun.h"

#include "engine/motion/Random.h"

#include <algorithm>

namespace boards {

FrogRun::FrogRun(int winner, bool oneSinks, int restSteps) : winner(std::size_t(winner - 1)), restSteps(restSteps) {
    // `winner` is the parameter here and counts from 1. Winner 3 has index 2, and 3 + (0 to 3)
    // gives index 3, 4, 0 or 1, so the winner never sinks.
    if (oneSinks) sinking = std::size_t((winner + randomBelow(pond::racers - 1)) % pond::racers);
    for (std::size_t lane = 0; Frog & frog : frogs) {
        // `lane++` has to come first, or lanes would be skipped when the random test fails.
        frog.willRest = lane++ != sinking && randomBelow(2) == 1;
        frog.padX = 455 + randomBelow(51);
        frog.speed = 8 + 2 * randomUnit();
    }
}

bool FrogRun::step() {
    for (Frog& frog : frogs)
        if (frog.state == Frog::stands && --frog.restStepsLeft == 0) swimOn(frog);
    if (!inLastStretch) {
        firstPhase();
        return true;
    }
    for (Frog& frog : frogs)
        if (frog.state == Frog::swims && frog.x > (&frog == &frogs[winner] ? finishLine : haltLine))
            frog.x -= frog.speed;
    return frogs[winner].x > finishLine;
}

void FrogRun::swimOn(Frog& frog) {
    frog.state = Frog::swims;
    frog.x = frog.padX - 80;
    frog.hasRested = true;
    if (&frog != &frogs[winner]) frog.speed -= 1;
}

void FrogRun::firstPhase() {
    for (Frog& frog : frogs) {
        if (frog.willRest && frog.x <= frog.padX + 80) {
            frog.willRest = false;
            frog.state = Frog::stands;
            frog.x = frog.padX;
            frog.restStepsLeft = restSteps;
        }
        if (frog.state == Frog::swims) frog.x -= frog.speed;
        if (frog.x <= lastStretch) return beginLastStretch(frog);
    }
}

void FrogRun::beginLastStretch(const Frog& leader) {
    inLastStretch = true;
    for (Frog& frog : frogs) frog.speed = 8 + randomBelow(2);
    Frog& fastest = *std::ranges::max_element(frogs, {}, &Frog::speed);
    Frog& first = frogs[winner];
    if (&leader == &first) {
        first.speed = fastest.speed;
    } else {
        // With a winner at 500, a leader at 418 and a fastest speed of 9, this gives 8.2 + 9 + 1 =
        // 18.2.
        first.speed = int(first.x - leader.x) / 10. + fastest.speed + 1;
        fastest.speed -= 2;
    }
    if (sinking < frogs.size()) frogs[sinking].state = Frog::sinks;
}

}  // namespace boards
