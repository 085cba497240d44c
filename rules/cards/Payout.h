// The amount that is paid back for a bet, in the smallest units of the currency.
#pragma once

#include <cstdint>

namespace rules {

struct Payout {
    std::int64_t win = 0;     // paid for a bet that has won, including the stake
    std::int64_t refund = 0;  // paid for a bet that has neither won nor completely lost

    bool operator==(const Payout&) const = default;
};

}  // namespace rules
