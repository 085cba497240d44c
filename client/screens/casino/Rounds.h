// The base class of `DrawRounds` and `SharedRounds`, which run a table's rounds, one after another. They decide when
// bets open and close, and get the results.
#pragma once

#include "client/Json.h"

namespace tables {

class Rounds {
public:
    virtual ~Rounds() = default;

    virtual void start(const Json& init) = 0;  // called once, when the table has been built
    virtual void rulesRead() {}                // the player has closed the rules with which the table opened
    virtual void sendBets() = 0;
};

}  // namespace tables
