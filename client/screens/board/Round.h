// Decides when a board's bets open and close, and what its buttons do.
#pragma once

#include "client/Json.h"
#include "client/widget/board/Result.h"

namespace boards {

class Round {
public:
    virtual ~Round() = default;

    virtual void begin(const Json& init, const Offer&) = 0;  // the screen is built; its show may still open
    virtual void opened() = 0;                               // the show has opened
    virtual void tapped(Do) = 0;
    virtual void released() = 0;  // the player has released a box
    virtual void polled() = 0;    // a poll of the lobby has updated `credit`
};

}  // namespace boards
