// The double-up on two rows of cards: is the next one of the lower row higher or lower than the one above it?
#pragma once

#include "client/widget/slot/doubleUp/GuessPanel.h"

class LadderPanel : public GuessPanel {
public:
    LadderPanel(Host, const slots::LadderTable&);

private:
    void showOutcome(Done shown) override;
    Node& placeIn(Spot row, int step);  // an empty node at its middle; steps count from 0
    void deal(Spot row, int step, std::string_view card);
    void showNext();

    const slots::LadderTable& ladder;
    Text* next = nullptr;
};
