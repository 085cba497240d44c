// A panel that shows what the free games have won, once they are over. It waits for the player's touch or, without a
// button, for some seconds.
#pragma once

#include "client/widget/slot/parts.h"
#include "engine/motion/Steps.h"
#include "records/Money.h"
#include "records/slots/SlotSpec.h"

class TotalWin : public Node {
public:
    struct Amounts {
        Money total, game, feature;  // game: of the spin that won the free games
    };

    TotalWin(const slots::TotalWinSpec&, Amounts);

    Signal<> goesOn;  // sent once, by the player's touch or after these seconds

    void minusTotalWinAmt(Money left);  // shows how much is still to be counted
    void leave(Done gone);              // disposes itself
    PictureButton* button = nullptr;    // null if the panel has none
    Node* behind = nullptr;             // the space behind the panel's board, where a game may add pictures

private:
    const double fades;
    Text* total;
};
