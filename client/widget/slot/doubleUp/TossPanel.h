// The double-up on a coin: the player guesses its side, and each toss pays more than the one before.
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
    Clip *progress = nullptr, *coin = nullptr;  // no coin: a blank picture lies there, since its side can't be read
    Text *next = nullptr, *before = nullptr;
    Money shownBank = 0;
};
