// What can be touched on a betting table, and when.
#pragma once

#include "client/widget/casino/BetBook.h"

namespace tables {

enum class Phase {
    rules,    // cover the table that has just opened
    opening,  // a round: dice are shaken, cards dealt
    betting,
    waiting,  // for the server's result
    unsure,   // whether it has drawn: none came, and is asked for again
    showing,  // it

    // At a shared table.
    confirming,  // the server hasn't answered yet
    watching,    // without a part in what goes on
    early,       // chips may be placed for a round that isn't known yet
    idle,        // its clock stands
};

struct Controls {
    bool back = false;    // to the lobby; the rules are never out of reach
    bool bets = false;    // areas, chips, CLEAR and REBET
    bool commit = false;  // SPIN, CONFIRM
};
Controls controls(Phase, const BetBook&);

}  // namespace tables
