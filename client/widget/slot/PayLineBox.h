// Names the won line that is being shown, and its amount.
#pragma once

#include "client/widget/slot/DrawResult.h"
#include "client/widget/slot/parts.h"

class PayLineBox : public Node {
public:
    PayLineBox(double y, MoneyText);  // hidden

    void name(const slots::Win&);

private:
    const MoneyText money;
    Text *line = nullptr, *label = nullptr, *amount = nullptr;
};
