// A plate in the middle of the ring that shows the result: the kind of round, the symbols, the odds and the side bet.
// If a figure stands there and only one symbol has won, the result is on two plates, one at each side of the figure.
#pragma once

#include "client/widget/board/DrawResult.h"
#include "engine/display/Node.h"

namespace boards {

class ResultPlate : public Node {
public:
    // `gap`: the distance between two plates; 0: no figure stands there.
    ResultPlate(const LightSpec&, const DrawResult&, Spot middle, double gap = 0);

private:
    void putOnOnePlate(const std::vector<std::string>& symbols, const DrawResult&);
    void putOnTwoPlates(const std::vector<std::string>& symbols, const DrawResult&, double gap);
};

}  // namespace boards
