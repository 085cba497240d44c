// A bar below the header that slides in for free games. It shows how many free games are left, and what they have won.
#pragma once

#include "client/widget/slot/FreeView.h"
#include "client/widget/slot/parts.h"
#include "engine/motion/Steps.h"
#include "records/slots/SlotSpec.h"

class freeGameContainer : public FreeView {
public:
    freeGameContainer(const slots::FreeBar&, int multiplier, Done ready);

    void setRemainingSpin(int games) override;
    void setWinAmt(Money) override;
    Node& plate() override { return bar; }
    void removeFreeGame() override;  // the bar slides away and disappears

protected:
    void build() override;

private:
    const slots::FreeBar& spec;
    Node& bar;
    Text *games = nullptr, *winTxt = nullptr;
    Done ready;
};
