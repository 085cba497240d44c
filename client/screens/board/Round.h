// Decides when a board's bets open and close, and what its buttons do.
#pragma once

#include "client/Json.h"
#include "client/widget/board/Result.h"

namespace boards {

class Round {
public:
    virtual ~Round() = default;

    virtual void begin(const Json& init, const Offer&) = 0;  // the screen stands, but its show may still open
    virtual void opened() = 0;                               // the show has opened
    virtual void tapped(Do) = 0;
    virtual void released() = 0;  // a box was let go
    virtual void polled() = 0;    // the lobby has brought `credit` up to date
};

}  // namespace boards
