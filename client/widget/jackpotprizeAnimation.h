// The overlay of an item prize. The game goes on beneath it; the player closes it.
#pragma once

#include "engine/display/Node.h"
#include "records/skins/awards.h"

class jackpotprizeAnimation : public Node {
public:
    explicit jackpotprizeAnimation(int prize, const CashAwardSkin&);

protected:
    void build() override;
};
