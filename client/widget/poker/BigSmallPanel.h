// A panel for doubling a win at video poker: the player guesses whether a covered card is small or big.
#pragma once

#include "client/widget/poker/AmountText.h"
#include "client/widget/poker/DoublingPanel.h"

namespace poker {

class BigSmallPanel : public DoublingPanel {
public:
    explicit BigSmallPanel(const PokerSpec&);

    Json answer(ButtonAct pressed) override;
    void setWinResult(const Cards&, bool won, Done verdict) override;
    void setBonusTxt(Money held) override { amount->show(held); }

private:
    Node &small, &big;
    CardRow& row;
    std::optional<AmountText> amount;
    bool guessedBig = false;
};

}  // namespace poker
