// What one game alone shows. Its file in games/ tells the tour how to see that.
#pragma once

#include "client/screens/slot/Slot.h"

struct OwnSigns {
    bool (*wilds)(const Slot&, const Json& told) = nullptr;                     // lie where the result has them
    bool (*picks)(const Slot&, const Node& stage, const Json& told) = nullptr;  // tell there what they have won

    slots::Text (*picture)(slots::Text code, int level) = nullptr;  // of a symbol; empty: that of its record

    // An overlay that is worth a picture.
    bool (*scene)(const Node&) = nullptr;
    int pictureAfter = 0;  // ticks

    bool prizesApart = false;  // what a pick has won isn't told over its cover
    bool prizeAlone = false;   // beside an item prize no won line is shown
};

const OwnSigns& ownSignsOf(slots::Text game);
