// One open card, and four face down of which the player picks one to beat it.
#pragma once

#include "client/widget/poker/Panel.h"

namespace poker {

class PickPanel : public Panel {
public:
    PickPanel(const PokerSpec&, const std::string& opening);

    Json response(Do) override;
    void takePicks(bool on) override { row.touchable(on); }
    void setWinResult(const Cards&, bool won, Done verdict) override;

    CardRow& row;

private:
    void pick(std::size_t place);

    Node& hint;
    std::size_t picked = 0;  // 0 is the open card, and so none
};

}  // namespace poker
