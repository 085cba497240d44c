// Shows what a hand has won, in a box across the cards.
#pragma once

#include "client/widget/poker/Amount.h"

namespace poker {

class ResultBox : public Node {
public:
    ResultBox();  // placed by its middle

    void setWinAmount(Money won) { amount->show(won); }

private:
    std::optional<Amount> amount;
};

}  // namespace poker
