// A box across the cards that shows what a hand has won.
#pragma once

#include "client/widget/poker/AmountText.h"

namespace poker {

class ResultBox : public Node {
public:
    ResultBox();  // the position of the box is that of its middle

    void setWinAmount(Money won) { amount->show(won); }

private:
    std::optional<AmountText> amount;
};

}  // namespace poker
