// Decides when a table's bets open and close, and gets its results.
#pragma once

#include "client/Json.h"

namespace tables {

class Round {
public:
    virtual ~Round() = default;

    virtual void start(const Json& init) = 0;  // the table stands
    virtual void rulesRead() {}                // the rules with which the table opened have been read
    virtual void commit() = 0;                 // the bets go to the server
};

}  // namespace tables
