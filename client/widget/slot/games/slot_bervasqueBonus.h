// A bonus game on a lotus pool, in which the player opens four of eight buds. Then a board shows what the server
// awarded, whatever the buds showed, and disappears by itself.
#pragma once

#include "client/widget/slot/RevealStage.h"

class slot_bervasqueBonus : public RevealStage {
public:
    slot_bervasqueBonus(const slots::DrawResult&, Done);

private:
    void begin(Done) override;
    void open(int bud, int pick, Done) override;
    void revealed(const slots::Prize&, Done) override;
    void showResult(Done) override;
    void showSigns();

    const Money amount;
    const int games;
    Node& signs = make<Node>();
    int picksLeft = spec.picks;
};
