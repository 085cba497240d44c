// What a round brought, whichever table it was played on.
#pragma once

#include "client/Json.h"
#include "records/tables/TableSpec.h"

#include <set>

namespace tables {

using AreaIds = std::set<std::string, std::less<>>;

struct Outcome {
    Kind kind = nothing;
    Money win = 0, refund = 0;
    AreaIds winners;             // light up
    AreaIds kept;                // their stakes aren't lost
    Bets staked, pays, refunds;  // by area: the next REBET, what comes beside the bet, what is handed back of it
    int prize = 0;               // an item; 0: none
    Json result, history;        // for what reveals and remembers it
};

}  // namespace tables
