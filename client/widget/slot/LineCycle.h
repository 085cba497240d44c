// Shows won lines one after another, again and again: each is lit and dark in turn.
#pragma once

#include "client/widget/slot/DrawResult.h"
#include "engine/motion/Steps.h"
#include "records/slots/SlotSpec.h"

struct LineTurn {
    const slots::Win& win;
    bool lit, first;  // first: in the first pass
};

// `passed` comes once, when each line has had its first turn; then it goes on until the scope closes.
void cycleLines(Scope&, const slots::LineShow&, std::vector<slots::Win>, std::function<void(const LineTurn&)> show,
                Done passed);
