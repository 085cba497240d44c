// Shows a running light's result in the middle of the ring: the kind, the symbols, the odds, the side bet. If a figure
// stands there, the result is on two plates, one at each side of the figure.
#pragma once

#include "client/widget/board/Result.h"
#include "engine/display/Node.h"

namespace boards {

class ResultPlate : public Node {
public:
    // `free`: the room between the two plates.
    ResultPlate(const LightSpec&, const Result&, Spot middle, double free = 0);

private:
    void putInOne(const std::vector<std::string>& symbols, const Result&);
    void putAside(const std::vector<std::string>& symbols, const Result&, double free);
};

}  // namespace boards
