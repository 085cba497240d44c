// An overlay that shows a prize other than money, such as a phone, until the player closes it. The game goes on beneath
// it.
#pragma once

#include "engine/display/Node.h"
#include "records/skins/awards.h"

class jackpotprizeAnimation : public Node {
public:
    explicit jackpotprizeAnimation(int prize, const CashAwardSkin&);

protected:
    void build() override;
};
