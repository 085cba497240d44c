// Names the won line that is being shown, and its amount.
#pragma once

#include "client/widget/slot/DrawResult.h"
#include "client/widget/slot/parts.h"

class PayLineBox : public Node {
public:
    explicit PayLineBox(double y);  // hidden

    void name(const slots::Win&);

private:
    Text *line = nullptr, *label = nullptr, *amount = nullptr;
};
