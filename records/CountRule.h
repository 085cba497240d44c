// A rule for how fast money is counted on the screen, for example from the win field into the balance.
#pragma once

#include "records/Money.h"

// The steps of a count. If `fall` and `gain` differ, the balance is set to its true value when the count ends.
struct Count {
    Money fall;  // how much is taken from the counted amount in each tick, at least 1
    Money gain;  // how much is added to the balance in each tick
    int   ticks;
};

struct CountRule {
    // How `Count::fall` is rounded to whole units. `roundsToNearest` rounds halves down. `Count::gain` is always
    // rounded down.
    enum Rounding { roundsDown, roundsUp, roundsToNearest };

    int      percent = 0;          // the size of a step, as a share of the whole amount
    Money    from = 0, small = 0;  // for amounts below `from` a step is `small`
    Money    least = 1;
    Rounding rounding = roundsDown;

    // A win of 1000 in steps of 50 takes 20 ticks. If stakes of 500 are returned with it, as `atOnce`, the steps are
    // larger by all of that: 3 steps of 550. So returned stakes don't make a count longer.
    Count of(Money amount, Money atOnce = 0) const;
    Money step(Money basis) const { return of(basis).fall; }
};
