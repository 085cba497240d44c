// Tells a running light's result in the middle of its ring: the kind, the symbols, the odds, the side bet.
#pragma once

#include "client/widget/board/Result.h"
#include "engine/display/Node.h"

namespace boards {

class ResultPlate : public Node {
public:
    ResultPlate(const LightSpec&, const Result&, Spot middle);
};

}  // namespace boards
