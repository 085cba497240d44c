// A jackpot that grows by itself, from the first amount of its seed to the second.
#pragma once

#include "engine/display/Node.h"
#include "records/boards/BoardSpec.h"

namespace boards {

class JackpotMeter : public Node {
public:
    static constexpr int minutes = 10;  // from the first amount to the second

    JackpotMeter(const MeterSpec&, const std::vector<Money>& seed);
};

}  // namespace boards
