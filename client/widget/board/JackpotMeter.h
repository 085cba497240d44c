// A jackpot display that counts up by itself. `seed` holds the amounts at which the count starts and ends.
#pragma once

#include "engine/display/Node.h"
#include "records/boards/BoardSpec.h"

namespace boards {

class JackpotMeter : public Node {
public:
    static constexpr int minutes = 10;  // the time from the first amount to the last

    JackpotMeter(const MeterSpec&, const std::vector<Money>& seed);
};

}  // namespace boards
