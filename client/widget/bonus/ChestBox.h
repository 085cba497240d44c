// One chest of the treasure box. A tap counts if the touch begins and ends on the chest itself.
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
