// The base class of the places for cards or dominoes at a banker's table. A touch on any part of the place reports
// `tapped`; while bets are open, that adds a chip.
#pragma once

#include "client/widget/banker/BetChips.h"
#include "engine/display/Image.h"

namespace banker {

class Box : public Node {
public:
    Signal<> tapped;

    virtual BetChips& mainBet() = 0;  // the bet to which a new chip is added
    virtual void takeBets(bool) = 0;

protected:
    void touched(std::span<const Touch>) override;

    static Image& putCentred(Node& into, const Art&, Spot middle);  // takes no touch
};

}  // namespace banker
