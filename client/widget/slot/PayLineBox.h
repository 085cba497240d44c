// A box that names the won line that is being shown, and its amount.
#pragma once

#include "client/widget/slot/DrawResult.h"
#include "client/widget/slot/parts.h"
#include "records/slots/SlotSpec.h"

class PayLineBox : public Node {
public:
    PayLineBox(const slots::SlotSpec&, Node* title);  // the box is hidden at first; `title` may be null

    void showWin(const slots::Win&);
    void hide();

private:
    struct MovedNode {
        NodeLink node;
        Point home, scale;
        Clock::Tween step;
    };
    // Moves up the meters and bars whose amounts the box would hide, and makes the game's title smaller, so that it
    // ends at the left of the box. `hide` moves all of them back.
    void makeRoom();
    void moveAside(Node&, Point by, double smaller = 1);

    const slots::LineShow& show;
    Text *line = nullptr, *label = nullptr, *amount = nullptr;
    Node* title;
    std::vector<MovedNode> movedNodes;
};
