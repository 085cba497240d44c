// A panel for doubling a win with a coin: the player guesses on which side it will fall, and each toss pays more than
// the one before.
#pragma once

#include "client/widget/slot/doubleUp/GuessPanel.h"
#include "engine/display/Clip.h"

class TossPanel : public GuessPanel {
public:
    TossPanel(Host, const slots::TossPanelSpec&);

private:
    void showOutcome(Done shown) override;
    void layCoin(std::string_view side);
    void showLadder();

    const slots::TossPanelSpec& toss;
    std::vector<Clip*> steps;
    // `coin` is null if the hidden side can't be read; then a blank picture lies there.
    Clip *progress = nullptr, *coin = nullptr;
    Text *nextAmount = nullptr, *previousAmount = nullptr;
    Money shownBank = 0;
};
