// Which controls of a betting table can be touched in which phase.
#pragma once

#include "client/widget/casino/BetBook.h"

namespace tables {

enum class Phase {
    rules,    // the rules cover the table that has just opened
    opening,  // a round opens: dice are shaken, or cards dealt
    betting,
    waiting,  // for the server's result
    unsure,   // no readable reply to the draw has come; the same button repeats the request
    showing,  // the result

    // Only at a shared table.
    confirming,  // the server hasn't replied to the bets yet
    watching,    // the player has no part in the round
    early,       // chips may be placed before the server has announced the round
    idle,        // bets are open, but the server has set no end to the round
};

struct Controls {
    bool back = false;    // the way to the lobby; the rules can always be opened
    bool bets = false;    // areas, chips, CLEAR and REBET
    bool commit = false;  // SPIN, CONFIRM
};
Controls controls(Phase, const BetBook&);

}  // namespace tables
