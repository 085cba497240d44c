// The base class of `PlayerRound` and `SharedRound`, which run a board's rounds, one after another. They decide when
// bets open and close, and what the buttons do.
#pragma once

#include "client/Json.h"
#include "client/widget/board/Result.h"

namespace boards {

class Round {
public:
    virtual ~Round() = default;

    // Called when the screen is built, perhaps before its show has opened.
    virtual void begin(const Json& init, const Offer&) = 0;
    virtual void opened() = 0;  // called when the show has opened
    virtual void tapped(Do) = 0;
    virtual void released() = 0;  // the player has released a box
    virtual void polled() = 0;    // a poll of the lobby has updated `credit`
};

}  // namespace boards
