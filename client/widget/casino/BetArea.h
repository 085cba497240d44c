// One bet: the box that a finger reaches, the chips that lie there, and those that they win.
#pragma once

#include "client/widget/casino/AmountBox.h"
#include "client/widget/casino/ChipStack.h"

namespace tables {

class BetArea : public Node {
public:
    // Chips lie above all boxes, amounts above all chips.
    struct Layers {
        Node &lights, &chips, &amounts;
    };
    BetArea(const AreaRow&, std::size_t place, const std::vector<Money>& stakes, Layers);

    const std::string id;
    const AreaStyle& style;
    ChipStack& bet;

    void onClick(Money total);  // what lies there now, its last chip just placed
    void removeChips();

    void showWinPanel();  // lit until `stopBlink`
    void stopBlink();

    void removeLose();              // off the table
    void addWinChip(Money amount);  // comes to lie beside the bet
    void getWinChips();             // all that lies here goes to the player

protected:
    Rect contents() const override { return {box.x, box.y, box.width, box.height}; }

private:
    Spot besideBet() const;
    void soundMoved();

    const Area box, field;
    const std::vector<Money>& stakes;
    const Layers layers;
    Node* light = nullptr;
    ChipStack* won = nullptr;
    AmountBox* wonBox = nullptr;
};

}  // namespace tables
