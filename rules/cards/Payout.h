// What a stake brings back, in minor units.
#pragma once

#include <cstdint>

namespace rules {

struct Payout {
    std::int64_t win = 0;     // of a bet that won, its stake included
    std::int64_t refund = 0;  // of one that neither won nor wholly lost

    bool operator==(const Payout&) const = default;
};

}  // namespace rules
