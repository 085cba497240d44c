// Names the won line that is being shown, and its amount.
#pragma once

#include "client/widget/slot/DrawResult.h"
#include "client/widget/slot/parts.h"
#include "records/slots/SlotSpec.h"

class PayLineBox : public Node {
public:
    explicit PayLineBox(const slots::SlotSpec&);  // hidden

    void name(const slots::Win&);

private:
    const slots::LineShow& show;
    Text *line = nullptr, *label = nullptr, *amount = nullptr;
};
