// What stands over the reels during free games and tells how many are left.
#pragma once

#include "engine/display/Node.h"
#include "records/Money.h"

class FreeView : public Node {
public:
    virtual void setRemainingSpin(int games) = 0;
    virtual void gameStarts() {}
    virtual void gamesWon(int) {}
    virtual void setMultiplier(int) {}       // of the game being played; 0: none
    virtual void setWinAmt(Money) {}         // of all free games so far
    virtual Node& plate() { return *this; }  // what is added to it comes and goes with the view
    virtual void removeFreeGame() { dispose(); }
};
