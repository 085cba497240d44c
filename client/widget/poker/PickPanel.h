// A panel for doubling a win at video poker: the player picks one of four covered cards, which must beat the open one.
#pragma once

#include "client/widget/poker/DoublingPanel.h"

namespace poker {

class PickPanel : public DoublingPanel {
public:
    PickPanel(const PokerSpec&, const std::string& opening, Done chosen);  // `chosen` is called at each pick

    Json answer(ButtonAct) override;
    void takePicks(bool on) override { row.touchable(on); }
    void setWinResult(const Cards&, bool won, Done verdict) override;

    CardRow& row;

private:
    void pick(std::size_t place);

    Node& hint;
    Done chosen;
    std::size_t picked = 0;  // the place of the picked card; 0 (the open card): nothing is picked yet
};

}  // namespace poker
