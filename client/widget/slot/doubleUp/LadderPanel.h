// A panel for doubling a win, with two rows of cards: the player guesses whether the next card of the lower row is
// higher or lower than the card above it.
#pragma once

#include "client/widget/slot/doubleUp/GuessPanel.h"

class LadderPanel : public GuessPanel {
public:
    LadderPanel(Host, const slots::LadderPanelSpec&);

private:
    void showOutcome(Done shown) override;
    Node& placeIn(Spot row, int step);  // adds an empty node in the middle of a card's place; `step` counts from 0
    void deal(Spot row, int step, std::string_view card);
    void showNext();

    const slots::LadderPanelSpec& ladder;
    Text* nextAmount = nullptr;
};
