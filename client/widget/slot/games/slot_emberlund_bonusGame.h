// A bonus game with twenty ninjas on the roofs. The player throws stars at them, one by one, to uncover prizes. A magic
// ninja uncovers three more.
#pragma once

#include "client/widget/slot/RevealStage.h"

class slot_emberlund_bonusGame : public RevealStage {
public:
    slot_emberlund_bonusGame(Picks, Done);

private:
    void begin(Done) override;
    void open(int ninja, int pick, Done) override;
    void revealed(const slots::Prize&, Done) override;
    void showPrize(int ninja, const slots::Prize&, bool won) override;
    void showResult(Done) override;

    void crossSwords();
    void guideDisplay(Done);
    void ninjaDisappear(int ninja, Done exploded);
    void randomMagic(int remaining, Done);
    Node& dropPanel(Node& into, const Art&, Done pressed);

    bool conjuring = false;  // true while a magic ninja uncovers others
};
