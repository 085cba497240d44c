// How fast money is counted from one place on the screen to another.
#pragma once

#include "records/Money.h"

// The steps of a count. Where `fall` and `gain` differ, the balance is put right when the count ends.
struct Count {
    Money fall;  // what each tick takes from the amount that is counted, at least 1
    Money gain;  // what each tick adds to the balance
    int   ticks;
};

struct CountRule {
    // Steps may have fractions. `gain` drops them; `fall` does so, too, or what is left is cut, or rounded half up.
    enum Rounding { wholeStep, restCut, restHalfUp };

    int      percent = 0;          // a step's share of the whole amount
    Money    from = 0, small = 0;  // amounts below `from` move by `small`
    Money    least = 1;
    Rounding rounding = wholeStep;

    Count of(Money amount, Money atOnce = 0) const;  // `atOnce` is counted, too, and all of it is added to each step
    Money step(Money basis) const { return of(basis).fall; }
};
