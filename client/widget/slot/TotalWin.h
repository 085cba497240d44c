// What the free games have won, once they are over. It waits for the player.
#pragma once

#include "client/widget/Buttons.h"
#include "engine/motion/Steps.h"
#include "engine/text/Text.h"
#include "records/slots/SlotSpec.h"

class TotalWin : public Node {
public:
    struct Amounts {
        Money total, game, feature;  // game: of the spin that won the free games
    };

    TotalWin(const slots::TotalWinSpec&, Amounts, Done goOn);

    void minusTotalWinAmt(Money left);  // still to be counted

private:
    Text* total;
};
