// The bar that slides in under the header with the free games: how many are left, and what they have won.
#pragma once

#include "engine/motion/Steps.h"
#include "engine/text/Text.h"
#include "records/slots/SlotSpec.h"

class freeGameContainer : public Node {
public:
    freeGameContainer(const slots::FreeBar&, int multiplier, int games, Done ready);

    void setRemainingSpin(int games);
    void setWinAmt(Money);
    Money getWinAmt() const { return win; }
    void removeFreeGame();  // slides away and is gone

protected:
    void build() override;

private:
    const slots::FreeBar& spec;
    Node& bar;
    Text *games = nullptr, *winTxt = nullptr;
    Money win = 0;
    Done ready;
};
