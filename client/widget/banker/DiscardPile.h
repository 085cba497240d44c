// The cards of past rounds, in a pile on their tray.
#pragma once

#include "client/widget/cards/Card.h"

namespace banker {

class DiscardPile : public Node {
public:
    DiscardPile() { touchable(false); }

    void addDiscard(Card&);  // takes the card from its hand
    double removeIfHigh();   // removes a pile that is too high; returns the seconds that this takes
};

}  // namespace banker
