// The win of a hand, across its cards.
#pragma once

#include "client/widget/poker/Amount.h"

namespace poker {

class ResultBox : public Node {
public:
    ResultBox();  // its middle at its place

    void setWinAmount(Money won) { amount->show(won); }

private:
    std::optional<Amount> amount;
};

}  // namespace poker
