// The base class of a table's rounds. It decides when bets open and close, and gets the results.
#pragma once

#include "client/Json.h"

namespace tables {

class Round {
public:
    virtual ~Round() = default;

    virtual void start(const Json& init) = 0;  // called when the table is built
    virtual void rulesRead() {}                // the player has closed the rules with which the table opened
    virtual void commit() = 0;                 // sends the bets to the server
};

}  // namespace tables
