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
        Point rest;
        Clock::Tween step;
    };
    // Meanwhile meters and bars whose figures it would cut step up, and the title steps to its left.
    void makeRoom();
    void moveAside(Node&, Point by);

    const slots::LineShow& show;
    Text *line = nullptr, *label = nullptr, *amount = nullptr;
    Node* title;
    bool titleHasRoom;
    std::vector<Aside> aside;
};
