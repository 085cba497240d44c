#include "client/screens/casino/Count.h"

#include <algorithm>

namespace tables {

Count countOf(Money win, Money refund, const CountRule& rule) {
    const Money hundredths = win * rule.percent + refund * rule.refundPercent;
    const Money fall = std::max<Money>(1, (hundredths + 99) / 100);
    return {fall, hundredths / 100, int((win + refund + fall - 1) / fall)};
}

}  // namespace tables
