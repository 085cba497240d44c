// One bet: the box that a finger reaches, the chips that lie there, and those that they win.
#pragma once

#include "client/widget/casino/AmountBox.h"
#include "client/widget/casino/ChipStack.h"

namespace tables {

class BetArea : public Node {
public:
    // What all areas of a table share. Chips lie above all panels, amounts above all chips.
    struct Table {
        const TableSpec& spec;
        const std::vector<Money>& stakes;
        Node &darkLayer, &lightLayer, &labels, &chips, &amounts;
    };
    BetArea(const AreaRow&, std::size_t place, Table);

    const std::string id;
    ChipStack& bet;
    Spot stakeAt() const;  // the middle of the box that tells its stake

    void onClick(Money total);  // what lies there now, its last chip just placed
    void removeChips();

    void mark(bool wins);  // with its panels, until `stopBlink`
    void stopBlink();

    void removeLose();              // off the table
    void addWinChip(Money amount);  // comes to lie beside the bet
    void addRefundChips(Money);     // all that is left of the bet
    void getWinChips();             // all that lies here goes to the player

    // What it shows now; null: not this.
    const Node* darkPanel() const { return dark; }
    const Node* lightPanel() const { return light; }
    const ChipStack* winChips() const { return won; }
    const AmountBox* stakeAmount() const { return stakeBox; }
    const AmountBox* winAmount() const { return wonBox; }

protected:
    Rect contents() const override { return {box.x, box.y, box.width, box.height}; }

private:
    Node* putPanel(Node& layer, const Panel&) const;
    void showWinPanel();
    Spot besideBet() const;
    void soundMoved(Text sound);
    double amountWidth() const;
    void makeRoom();
    void hideAmounts();

    const AreaRow& row;
    const Area box, field;
    const Table table;
    Node *dark = nullptr, *light = nullptr;
    ChipStack* won = nullptr;
    AmountBox *stakeBox = nullptr, *wonBox = nullptr;
};

}  // namespace tables
