// Checks that the tour makes in one slot only. Each of these slots defines its `checks` in games/.
#pragma once

#include "client/screens/slot/Slot.h"

namespace slots {
struct MysterySpec;
struct RunningLightSpec;
}  // namespace slots

struct GameChecks {
    // Whether the wilds lie where the outcome has placed them.
    bool (*wilds)(const Slot&, const Json& outcome) = nullptr;
    // Whether the stage shows what the picks have won.
    bool (*picks)(const Slot&, const Node& stage, const Json& outcome) = nullptr;

    // What a pick has won, written as in the list that most games send: "freespin_3"; empty after the last pick. Null
    // if the game's replies contain that list.
    std::string (*prizeOf)(const Json& outcome, std::size_t pick) = nullptr;
    // For games whose covers only turn over: whether this cover shows what the pick has found. Null if the prize
    // appears above the covers.
    bool (*turned)(const Node& cover, const Json& outcome, std::size_t pick) = nullptr;

    Name (*picture)(Name code, int level) = nullptr;  // a symbol's picture; empty: the picture in the symbol's record

    // Whether the tour should save a picture of this overlay.
    bool (*scene)(const Node&) = nullptr;
    int pictureAfter = 0;  // ticks from the overlay's start until that picture is taken

    // Whether the panel shows a right guess as the outcome has it.
    bool (*guessed)(const Node& panel, const Json& outcome) = nullptr;
    // Called in every tick: whether the game's own features show what the outcome says.
    bool (*fits)(const Slot&, const Json& outcome) = nullptr;

    bool prizesApart = false;  // the prize of a pick isn't shown above its cover
    bool prizeAlone = false;   // when an item is won, no won line is shown beside it
};

// Whether the running light shows the sum of the runs that have ended, and the lamps of these runs are lit.
bool restsAsDrawn(const Slot&, const slots::RunningLightSpec&, const Json& outcome);

// Whether the bar of the free games shows the pays of no other symbol than those that were drawn for these games.
bool namesMystery(const Slot&, const slots::MysterySpec&, const Json& outcome);

const GameChecks& gameChecksOf(Name game);
