// Tells a running light's result in the middle of its ring: the kind, the symbols, the odds, the side bet. Where a
// figure stands there and points at the winner, it is two plates at both sides of him.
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
