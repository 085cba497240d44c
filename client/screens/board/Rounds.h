// The base class of `PlayerRounds` and `SharedRounds`, which run a board's rounds, one after another. They decide when
// bets open and close, and what the buttons do.
#pragma once

#include "client/Json.h"
#include "client/widget/board/DrawResult.h"

namespace boards {

class Rounds {
public:
    virtual ~Rounds() = default;

    // Called when the screen is built, perhaps before its show has opened.
    virtual void start(const Json& init, const Offer&) = 0;
    virtual void showOpened() = 0;  // called when the show has opened
    virtual void tapped(ButtonAct) = 0;
    virtual void boxReleased() = 0;  // the player has released a box
    // Whether the server may have drawn a result that the client doesn't have yet.
    virtual bool undecided() const { return false; }
};

}  // namespace boards
