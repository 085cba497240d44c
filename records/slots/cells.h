// What the games whose cells turn alone have alike. Their records begin with `cellSlot` and add what is their own.
#pragma once

#include "records/slots/usual.h"

namespace slots {

// The won lines are shown one after another, and each adds its amount to the win field. Then all are lit, and blink.
struct TallySpec {
    double line = 0.3, blink = 0.5;  // seconds for which each is seen, and between dark and lit
    bool   dims = true;              // the cells that the shown line doesn't count
    bool   framesEach = true;        // those that it does are framed at once; otherwise all are at the end
    double rest = 0;                 // further seconds before the next automatic spin
};

// Nine fixed lines over five columns and three rows.
SlotSpec cellSlot(Text id);

}  // namespace slots
