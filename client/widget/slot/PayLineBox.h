// Names the won line that is being shown, and its amount.
#pragma once

#include "client/widget/slot/DrawResult.h"
#include "client/widget/slot/parts.h"
#include "records/slots/SlotSpec.h"

class PayLineBox : public Node {
public:
    explicit PayLineBox(const slots::SlotSpec&);  // hidden

    void name(const slots::Win&);
    void nameNone();

private:
    struct Risen {
        NodeLink node;
        double rest;
        Clock::Tween rise;
    };
    void makeRoom();  // meters and bars whose figures it would cut step up meanwhile

    const slots::LineShow& show;
    Text *line = nullptr, *label = nullptr, *amount = nullptr;
    std::vector<Risen> risen;
};
