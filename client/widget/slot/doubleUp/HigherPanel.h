// A panel for doubling a win: the player picks one of four hidden cards. If it is higher than the dealer's card, the
// amount that the player holds is doubled, and can be staked again.
#pragma once

#include "client/widget/slot/doubleUp/DoubleUpPanel.h"

class HigherPanel : public DoubleUpPanel {
public:
    HigherPanel(Host, const slots::HigherPanelSpec&);

private:
    void deal();
    void pick(int card);
    void showResult(int picked);
    void again();
    void prompt(bool toPick);

    // Returns the middle of one of the five cards in the row. The dealer's card has place 0.
    Spot middleOf(int place) const { return {spec.firstCard.x + place * spec.pitch, spec.firstCard.y}; }
    Area placeOf(int place) const;

    const slots::HigherPanelSpec& spec;
    Node *faces = nullptr, *pickLabels = nullptr, *decisionLabels = nullptr;
    PictureButton* againButton = nullptr;
    Node* verdict = nullptr;
};
