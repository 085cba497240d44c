// How fast the screen counts money from one place to another.
#pragma once

#include "records/Money.h"

// The steps of a count. If `fall` and `gain` differ, the balance is corrected when the count ends.
struct Count {
    Money fall;  // how much each tick takes from the counted amount, at least 1
    Money gain;  // how much each tick adds to the balance
    int   ticks;
};

struct CountRule {
    // How fractions of a step are treated. `gain` always drops them. With `wholeStep`, `fall` drops them, too.
    // Otherwise `fall` is chosen so that the rest of the amount is rounded: down with `restCut`, to the nearest value
    // with `restHalfUp`.
    enum Rounding { wholeStep, restCut, restHalfUp };

    int      percent = 0;          // the size of a step, as a share of the whole amount
    Money    from = 0, small = 0;  // for amounts below `from` a step is `small`
    Money    least = 1;
    Rounding rounding = wholeStep;

    // `atOnce` counts as a part of the amount, and is added to every step in full.
    Count of(Money amount, Money atOnce = 0) const;
    Money step(Money basis) const { return of(basis).fall; }
};
