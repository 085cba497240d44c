// A panel that shows a total, usually that of the free games when they are over. It stays until the player presses its
// button or, if it has none, for some seconds.
#pragma once

#include "client/widget/slot/parts.h"
#include "engine/motion/Steps.h"
#include "records/Money.h"
#include "records/slots/SlotSpec.h"

class TotalWin : public Node {
public:
    struct Amounts {
        Money total, game, feature;  // `game`: the win of the spin that brought the free games
    };

    TotalWin(const slots::TotalWinSpec&, Amounts);

    Signal<> goesOn;  // sent once, when the player goes on or the time is up

    void minusTotalWinAmt(Money remaining);  // shows how much is still to be counted
    void leave(Done gone);                   // the panel disappears and disposes itself
    PictureButton* button = nullptr;         // null: the panel has no button
    Node* behind = nullptr;                  // the layer behind the panel, where a game may add pictures

private:
    const double fadeSeconds;
    Text* total;
};
