// An area of the table on which players can bet, with the chips on it and the chips that they win.
#pragma once

#include "client/widget/casino/AmountBox.h"
#include "client/widget/casino/ChipScatter.h"
#include "client/widget/casino/ChipStack.h"

class Image;
class Text;

namespace tables {

class BetArea : public Node {
    ChipZone zone;  // declared before the chips, which refer to it

public:
    // The data and layers that all areas of a table share. All chips lie above all panels, and all amounts above all
    // chips.
    struct Table {
        const TableSpec& spec;
        const std::vector<Money>& stakes;
        Node &othersChips, &darkLayer, &lightLayer, &fountains, &labels, &chips, &values, &amounts;
    };
    BetArea(const AreaRow&, std::size_t place, Table);

    const std::string id;
    Chips& bet;  // the player's chips; at tables with scattered chips only the confirmed ones
    bool scattered() const { return unconfirmed != nullptr; }
    Spot stakeAt() const;  // the middle of the box that shows the stake's amount
    const Area& fieldArea() const { return field; }
    Area payoutArea() const;  // the field, together with the place for won chips

    void showPlacedChips(Money total);  // `total`: the value of all the player's chips here, including the new one
    void confirmBet();                  // unconfirmed chips become confirmed, and stay where they lie
    void keepOnly(Money confirmed);
    void showOthers(Money);
    void removeChips();  // removes the chips of all players

    // Shows until `stopBlink` that the area has won or lost. `WinMark` says how.
    void mark(bool wins);
    void stopBlink();
    // Darkens a field that has lost or takes no chips yet. Does nothing if the record has a dark panel for it.
    void darkenField(bool on);

    void removeLostChips();          // the lost chips fly off the table
    void addWinChips(Money amount);  // the chips fly to their place beside the bet
    void addOthersWinChips(Money);   // other players' wins fly to their place beside the bets
    void addRefundChips(Money);      // replaces the bet by the amount that the player gets back
    void collectChips();             // all chips here fly to their owners
    void collectHalf();  // only for scattered chips: half of them fly to their owners, the others off the table

    // Each of these returns null while the part doesn't exist.
    const Node* darkPanel() const { return dark; }
    const Node* lightPanel() const { return light; }
    const ChipStack* winChips() const { return won; }
    const Chips* othersChips() const { return others; }
    const Chips* othersWinChips() const { return othersWon; }
    const AmountBox* winAmount() const { return wonBox; }

protected:
    Rect contents() const override { return {box.x, box.y, box.width, box.height}; }

private:
    Chips& makeChips(Whose, Spot anchor, const Table&, Node& layer);
    Text* putTotal(const Area&) const;
    void showTotals(Money own);
    void stackOthersOnTop();
    Image* putPanel(Node& layer, const Panel&) const;
    Node* putLight() const;
    void showWinPanel();
    Spot besideBet(Spot by) const;
    Spot winPlace() const;
    void playMoveSound(Name sound);
    double amountWidth() const;
    std::vector<Area> otherFaces() const;
    void hideCoveredValues() const;
    void makeRoom();
    void hideAmounts();

    const AreaRow& row;
    const Area box, field;
    const Table table;
    Node *dark = nullptr, *light = nullptr;
    Node* payLight = nullptr;     // lights a win that is paid after `light` has gone
    std::vector<Node*> darkened;  // the pictures that darken the field
    Node* fountain = nullptr;
    ChipScatter* unconfirmed = nullptr;
    ChipStack* won = nullptr;
    Chips *others = nullptr, *othersWon = nullptr;
    Money confirmed = 0;
    Text *ownTotal, *confirmedTotal, *othersTotal;  // null: the area has no text for this total
    AmountBox *stakeBox = nullptr, *wonBox = nullptr;
};

}  // namespace tables
