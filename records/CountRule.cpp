#include "records/CountRule.h"

#include <algorithm>

Count CountRule::of(Money amount, Money atOnce) const {
    const Money hundredths = std::max(amount >= from ? amount * percent : small * 100, least * 100) + atOnce * 100;
    const Money roundedUp = rounding == roundsUp ? 99 : rounding == roundsToNearest ? 49 : 0;
    // A step is at least 1, since a count in steps of 0 would never end.
    const Money fall = std::max<Money>(1, (hundredths + roundedUp) / 100);
    return {fall, hundredths / 100, static_cast<int>((amount + atOnce + fall - 1) / fall)};
}
