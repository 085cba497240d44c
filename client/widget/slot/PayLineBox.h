// Names the won line that is being shown, and its amount.
#pragma once

#include "client/widget/slot/DrawResult.h"
#include "client/widget/slot/parts.h"
#include "records/slots/SlotSpec.h"

class PayLineBox : public Node {
public:
    PayLineBox(const slots::SlotSpec&, Node* title);  // hidden; not every game has a title

    void name(const slots::Win&);
    void nameNone();

private:
    struct Aside {
        NodeLink node;
        Point rest, scale;
        Clock::Tween step;
    };
    // While the box is shown, meters and bars whose figures it would cut step up, and the title shrinks to its left.
    void makeRoom();
    void moveAside(Node&, Point by, double smaller = 1);

    const slots::LineShow& show;
    Text *line = nullptr, *label = nullptr, *amount = nullptr;
    Node* title;
    std::vector<Aside> aside;
};
