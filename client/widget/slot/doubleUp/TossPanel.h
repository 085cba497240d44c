// The double-up on a coin: its side is guessed, and each toss pays more than the one before.
#pragma once

#include "client/widget/slot/doubleUp/GuessPanel.h"
#include "engine/display/Clip.h"

class TossPanel : public GuessPanel {
public:
    TossPanel(Host, const slots::TossTable&);

private:
    void showOutcome(Done shown) override;
    void layCoin(std::string_view side);
    void showLadder();

    const slots::TossTable& toss;
    std::vector<Clip*> steps;
    Clip *progress = nullptr, *coin = nullptr;  // no coin: its side can't be read, and it lies blank
    Text *next = nullptr, *before = nullptr;
    Money shownBank = 0;
};
