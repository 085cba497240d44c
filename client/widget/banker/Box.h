// A place at a banker's table. While bets are open, a touch on any part of it asks for a chip.
#pragma once

#include "client/widget/banker/Stake.h"
#include "engine/display/Image.h"

namespace banker {

class Box : public Node {
public:
    Signal<> tapped;

    virtual Stake& stake() = 0;  // the stake that takes the bet
    virtual void takeBets(bool) = 0;

protected:
    void touched(std::span<const Touch>) override;

    static Image& putAround(Node& into, const Art&, Spot middle);  // takes no touch
};

}  // namespace banker
