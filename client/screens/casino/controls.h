// What can be touched on a betting table, and when.
#pragma once

#include "client/widget/casino/BetBook.h"

namespace tables {

enum class Phase {
    rules,    // cover the table that has just opened
    opening,  // a round: dice are shaken, cards dealt
    betting,
    waiting,  // for the server's result
    showing,  // it
};

struct Controls {
    bool back = false;    // to the lobby; the rules are never out of reach
    bool bets = false;    // areas, chips, CLEAR and REBET
    bool commit = false;  // SPIN
};
Controls controls(Phase, const BetBook&);

}  // namespace tables
