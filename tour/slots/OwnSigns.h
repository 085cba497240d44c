// What one game alone shows. Its file in games/ tells the tour how to see that.
#pragma once

#include "client/screens/slot/Slot.h"

namespace slots {
struct MysterySpec;
struct RunningLightSpec;
}  // namespace slots

struct OwnSigns {
    bool (*wilds)(const Slot&, const Json& told) = nullptr;                     // lie where the result has them
    bool (*picks)(const Slot&, const Node& stage, const Json& told) = nullptr;  // tell there what they have won

    // What a pick has won, as the usual list tells it: "freespin_3"; empty after the last. Null: that list came.
    std::string (*prizeOf)(const Json& told, std::size_t pick) = nullptr;
    // Covers that only turn over: one shows what that pick has met. Null: a sign comes over them.
    bool (*turned)(const Node& cover, const Json& told, std::size_t pick) = nullptr;

    Name (*picture)(Name code, int level) = nullptr;  // of a symbol; empty: that of its record

    // An overlay that is worth a picture.
    bool (*scene)(const Node&) = nullptr;
    int pictureAfter = 0;  // ticks

    bool (*guessed)(const Node& panel, const Json& told) = nullptr;  // a right one is shown as it ended
    bool (*fits)(const Slot&, const Json& drawn) = nullptr;          // a stage of its own, at every tick

    bool prizesApart = false;  // what a pick has won isn't told over its cover
    bool prizeAlone = false;   // beside an item prize no won line is shown
};

// What a running light has won so far stays lit.
bool restsAsDrawn(const Slot&, const slots::RunningLightSpec&, const Json& drawn);

// The bar of the free games tells what the symbol pays that was drawn for them.
bool namesMystery(const Slot&, const slots::MysterySpec&, const Json& drawn);

const OwnSigns& ownSignsOf(Name game);
