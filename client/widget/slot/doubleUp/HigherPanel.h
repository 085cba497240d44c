// A double-up in which the player picks one of four hidden cards. A card higher than the dealer's doubles what the
// player holds, and the player may stake that again.
#pragma once

#include "client/widget/slot/doubleUp/DoubleUpPanel.h"

class HigherPanel : public DoubleUpPanel {
public:
    HigherPanel(Host, const slots::HigherTable&);

private:
    void deal();
    void pick(int card);
    void showResult(int picked);
    void again();
    void prompt(bool toPick);

    // The middle of one of the row's five cards; the dealer's has place 0.
    Spot middleOf(int place) const { return {table.firstCard.x + place * table.pitch, table.firstCard.y}; }
    Area placeOf(int place) const;

    const slots::HigherTable& table;
    Node *faces = nullptr, *picking = nullptr, *choosing = nullptr;
    PictureButton* stake = nullptr;
    Node* verdict = nullptr;
};
