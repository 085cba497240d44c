// One bet: the box that a finger reaches, the chips that lie there, and those that they win.
#pragma once

#include "client/widget/casino/AmountBox.h"
#include "client/widget/casino/ChipScatter.h"
#include "client/widget/casino/ChipStack.h"

class Image;
class Text;

namespace tables {

class BetArea : public Node {
    ChipZone zone;  // before the chips that lie in it

public:
    // What all areas of a table share. Chips lie above all panels, amounts above all chips.
    struct Table {
        const TableSpec& spec;
        const std::vector<Money>& stakes;
        Node &othersChips, &darkLayer, &lightLayer, &fountains, &labels, &chips, &values, &amounts;
    };
    BetArea(const AreaRow&, std::size_t place, Table);

    const std::string id;
    Chips& bet;  // the player's. Where they are scattered, those that aren't confirmed lie apart
    bool scattered() const { return unconfirmed != nullptr; }
    Spot stakeAt() const;  // the middle of the box that tells its stake
    const Area& onCloth() const { return field; }
    Area payout() const;  // covers the stake and what it wins

    void showPlacedChips(Money total);  // `total`: all that lies there, the new chip included
    void confirmBet();                  // all of the player's chips stay where they lie
    void keepOnly(Money confirmed);
    void showOthers(Money);
    void removeChips();  // takes everybody's chips away

    void mark(bool wins);  // with its panels, until `stopBlink`
    void stopBlink();
    void darkenField(bool falls);  // on what hasn't won, where the record has no dark panel for that

    void removeLostChips();          // takes the lost chips off the table
    void addWinChips(Money amount);  // comes to lie beside the bet
    void addOthersWinChips(Money);   // other players' wins come to lie beside their bets
    void addRefundChips(Money);      // all that is left of the bet
    void collectChips();             // all that lies here goes to its owners
    void collectHalf();              // of scattered chips: one half goes to its owners, the other off the table

    // Each of these is null while it isn't there.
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
    void continueColumn();
    Image* putPanel(Node& layer, const Panel&) const;
    Node* putLight() const;
    void showWinPanel();
    Spot besideBet(Spot by) const;
    Spot winPlace() const;
    void soundMoved(Name sound);
    double amountWidth() const;
    std::vector<Area> otherFaces() const;
    void hideCoveredValues() const;
    void makeRoom();
    void hideAmounts();

    const AreaRow& row;
    const Area box, field;
    const Table table;
    Node *dark = nullptr, *light = nullptr;
    Node* paying = nullptr;       // the light of a win whose marks have gone
    std::vector<Node*> darkened;  // what darkens a field at dusk
    Node* fountain = nullptr;
    ChipScatter* unconfirmed = nullptr;
    ChipStack* won = nullptr;
    Chips *others = nullptr, *othersWon = nullptr;
    Money confirmed = 0;
    Text *ownTotal, *confirmedTotal, *othersTotal;  // null: the area has none
    AmountBox *stakeBox = nullptr, *wonBox = nullptr;
};

}  // namespace tables
