// The cards of past rounds, on their tray.
#pragma once

#include "client/widget/cards/Card.h"

namespace banker {

class DiscardPile : public Node {
public:
    DiscardPile() { touchable(false); }

    void addDiscard(Card&);  // takes it from its hand
    double carryOff();       // once it is too high; returns the seconds that it takes
};

}  // namespace banker
