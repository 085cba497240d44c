// An overlay that shows a prize other than money, such as a phone, until the player closes it. It covers the game,
// which goes on beneath it unless it waits for `closed`.
#pragma once

#include "engine/display/Node.h"
#include "engine/motion/Signal.h"
#include "records/skins/awards.h"

class jackpotprizeAnimation : public Node {
public:
    explicit jackpotprizeAnimation(int prize, const CashAwardSkin&);

    Signal<> closed;

protected:
    void build() override;
};
