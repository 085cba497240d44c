// What can be touched on a betting table, and when.
#pragma once

#include "client/widget/casino/BetBook.h"

namespace tables {

enum class Phase {
    rules,    // the rules cover the table that has just opened
    opening,  // of a round: dice are shaken, cards dealt
    betting,
    waiting,  // for the server's result
    unsure,   // whether the server has drawn: no answer came, and it is asked again
    showing,  // the result

    // Only at a shared table.
    confirming,  // the server hasn't answered yet
    watching,    // the player has no part in the round
    early,       // chips may be placed for a round that isn't known yet
    idle,        // the table's clock stands
};

struct Controls {
    bool back = false;    // to the lobby; the rules are never out of reach
    bool bets = false;    // areas, chips, CLEAR and REBET
    bool commit = false;  // SPIN, CONFIRM
};
Controls controls(Phase, const BetBook&);

}  // namespace tables
