// What one game alone shows. Its file in games/ tells the tour how to see that.
#pragma once

#include "client/screens/slot/Slot.h"

namespace slots {
struct MysterySpec;
struct RunningLightSpec;
}  // namespace slots

struct OwnSigns {
    // The wilds lie where the result has them.
    bool (*wilds)(const Slot&, const Json& outcome) = nullptr;
    // The stage tells what the picks have won.
    bool (*picks)(const Slot&, const Node& stage, const Json& outcome) = nullptr;

    // What a pick has won, written as in the usual list: "freespin_3"; empty after the last pick. Null: the reply has
    // that list.
    std::string (*prizeOf)(const Json& outcome, std::size_t pick) = nullptr;
    // For covers that only turn over: this cover shows what the pick has met. Null: a sign comes over the covers.
    bool (*turned)(const Node& cover, const Json& outcome, std::size_t pick) = nullptr;

    Name (*picture)(Name code, int level) = nullptr;  // a symbol's picture; empty: that of its record

    // An overlay that is worth a picture.
    bool (*scene)(const Node&) = nullptr;
    int pictureAfter = 0;  // ticks from its start to the picture

    bool (*guessed)(const Node& panel, const Json& outcome) = nullptr;  // a right guess looks as the reply tells it
    // What only this game shows is right, at every tick.
    bool (*fits)(const Slot&, const Json& outcome) = nullptr;

    bool prizesApart = false;  // what a pick has won isn't told over its cover
    bool prizeAlone = false;   // beside an item prize no won line is shown
};

// What a running light has won so far stays lit.
bool restsAsDrawn(const Slot&, const slots::RunningLightSpec&, const Json& outcome);

// The bar of the free games tells what the symbol pays that was drawn for them.
bool namesMystery(const Slot&, const slots::MysterySpec&, const Json& outcome);

const OwnSigns& ownSignsOf(Name game);
