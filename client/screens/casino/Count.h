// How a win leaves the win box and joins the balance.
#pragma once

#include "records/tables/TableSpec.h"

namespace tables {

// Each tick, in whole units: what is cut off on the way comes with the balance at the end.
struct Count {
    Money fall;  // of the win box, at least 1
    Money gain;  // of the balance
    int ticks;
};
Count countOf(Money win, Money refund, const CountRule&);

}  // namespace tables
