// A jackpot that grows by itself, from the first amount of its seed to the second.
#pragma once

#include "engine/display/Node.h"
#include "records/boards/BoardSpec.h"

namespace boards {

class JackpotMeter : public Node {
public:
    static constexpr int minutes = 10;  // that the way takes

    JackpotMeter(const MeterSpec&, const std::vector<Money>& seed);
};

}  // namespace boards
