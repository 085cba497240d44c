// The overlay of an item prize. The game goes on beneath it; the player closes it.
#pragma once

#include "engine/display/Node.h"
#include "records/skins/Picture.h"

class jackpotprizeAnimation : public Node {
public:
    explicit jackpotprizeAnimation(int prize, const Picture& night = {});  // as `Night` takes it

protected:
    void build() override;
};
