// One of the closed chests in the treasure promotion. A tap counts only if the touch begins and ends on the chest.
#pragma once

#include "client/widget/Score.h"
#include "engine/display/Clip.h"

class ChestBox : public Node {
public:
    ChestBox();

    Signal<> tapped;
    Score& amount;

    bool isOpen() const { return amount.visible(); }
    void open(bool chosen, Money holds);

protected:
    Rect contents() const override;
    void touched(std::span<const Touch>) override;

private:
    Clip& chest;
};
