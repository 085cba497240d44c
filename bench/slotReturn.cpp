/*
 * Estimates the share from a million draws and, if it lies outside the accepted range, looks for a
 * payback that would correct it.
 */
#include "bench/slotReturn.h"

#include "operator/slots/payback.h"

#include <iostream>

double slotReturn(const slots::SlotSpec& spec) {
    constexpr int draws = 1'000'000;
    const double share = standin::returnOf(spec, draws);
    if (share >= standin::leastReturn && share <= standin::mostReturn) return share;
    if (const auto payback = standin::findPayback(spec, draws))
        std::cerr << spec.id << " needs .payback = {.payoutPercent = " << payback->payoutPercent
                  << ", .added = " << payback->added << "}\n";
    else
        std::cerr << spec.id << " can't be balanced by its pay table: its features pay too much or too little\n";
    // Still the share as drawn: the correction is printed, not applied.
    return share;
}
