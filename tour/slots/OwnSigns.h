// How the tour judges what only one game shows. The game's file in games/ defines this.
#pragma once

#include "client/screens/slot/Slot.h"

namespace slots {
struct MysterySpec;
struct RunningLightSpec;
}  // namespace slots

struct OwnSigns {
    // Whether the wilds lie where the outcome has them.
    bool (*wilds)(const Slot&, const Json& outcome) = nullptr;
    // Whether the stage shows what the picks have won.
    bool (*picks)(const Slot&, const Node& stage, const Json& outcome) = nullptr;

    // What a pick has won, written as in the usual list: "freespin_3"; empty after the last pick. Null if the reply has
    // that list.
    std::string (*prizeOf)(const Json& outcome, std::size_t pick) = nullptr;
    // For covers that only turn over: whether this cover shows what the pick has found. Null if a sign comes up over
    // the covers.
    bool (*turned)(const Node& cover, const Json& outcome, std::size_t pick) = nullptr;

    Name (*picture)(Name code, int level) = nullptr;  // a symbol's picture; empty: that of its record

    // Whether an overlay is worth a picture.
    bool (*scene)(const Node&) = nullptr;
    int pictureAfter = 0;  // ticks from its start to the picture

    // Whether a right guess is shown as in the outcome.
    bool (*guessed)(const Node& panel, const Json& outcome) = nullptr;
    // Whether that is right which only this game shows; is called in every tick.
    bool (*fits)(const Slot&, const Json& outcome) = nullptr;

    bool prizesApart = false;  // what a pick has won isn't shown over its cover
    bool prizeAlone = false;   // beside an item prize no won line is shown
};

// What a running light has won so far must stay lit.
bool restsAsDrawn(const Slot&, const slots::RunningLightSpec&, const Json& outcome);

// The bar of the free games must show what the symbol pays that was drawn for them.
bool namesMystery(const Slot&, const slots::MysterySpec&, const Json& outcome);

const OwnSigns& ownSignsOf(Name game);
