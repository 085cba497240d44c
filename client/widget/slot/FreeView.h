// The display over the reels that shows how many free games are left.
#pragma once

#include "engine/display/Node.h"
#include "records/Money.h"

class FreeView : public Node {
public:
    virtual void setRemainingSpin(int games) = 0;
    virtual void gameStarts() {}
    virtual void gamesWon(int) {}
    virtual void setMultiplier(int) {}       // of the current game; 0: none
    virtual void setWinAmt(Money) {}         // of all free games so far
    virtual Node& plate() { return *this; }  // nodes that are added to the plate come and go with the view
    virtual void removeFreeGame() { dispose(); }
};
