/*
 * Shows an amount that climbs in half-second steps, so that from 1000 to 2200 each of the 1200
 * steps adds 1; without a seed, not even the plate appears.
 */
#include "client/widget/board/JackpotMeter.h"

#include "client/global.h"
#include "client/widget/put.h"

#include <algorithm>

namespace boards {

JackpotMeter::JackpotMeter(const MeterSpec& spec, const std::vector<Money>& seed) {
    if (seed.empty()) return;
    put(*this, spec.plate);
    Text& text = put(*this, spec.amount);
    constexpr int steps = minutes * 60 * 2;
    // If the last amount is below the first, the display stands still.
    const Money from = seed.front(), way = std::max<Money>(0, seed.back() - from);
    auto step = [=, &text, &spec, taken = 0]() mutable {
        showFitted(text, spec.amount, shownMoney(from + way * taken++ / steps));
    };
    step();
    scope().clock().after(0.5, step, steps);
}

}  // namespace boards
