// How fast money is counted from one place on the screen to another.
#pragma once

#include "records/Money.h"

// What moves each tick. Where the two differ, the balance is put right when the count ends.
struct Count {
    Money fall;  // of what is counted away, at least 1
    Money gain;  // of where it goes
    int   ticks;
};

struct CountRule {
    // A step may hold parts of a unit. They never reach the balance; what is left to count loses them like this.
    enum Rounding { wholeStep, restCut, restHalfUp };

    int      percent = 0;          // of the whole amount
    Money    from = 0, small = 0;  // amounts below `from` move by `small`
    Money    least = 1;
    Rounding rounding = wholeStep;

    Count of(Money amount, Money atOnce = 0) const;  // `atOnce` is counted too, and lengthens each step by itself
    Money step(Money basis) const { return of(basis).fall; }
};
