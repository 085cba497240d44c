// What a stake brings back, in minor units.
#pragma once

#include <cstdint>

namespace rules {

struct Payout {
    std::int64_t win = 0;     // what a bet that has won brings back, its stake included
    std::int64_t refund = 0;  // what a bet that has neither won nor wholly lost brings back

    bool operator==(const Payout&) const = default;
};

}  // namespace rules
