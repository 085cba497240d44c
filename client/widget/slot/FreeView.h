// The base class of the displays that show how many free games are left: a bar or a counter.
#pragma once

#include "engine/display/Node.h"
#include "records/Money.h"

class FreeView : public Node {
public:
    virtual void setRemainingSpin(int games) = 0;
    virtual void gameStarts() {}
    virtual void gamesWon(int) {}
    virtual void setMultiplier(int) {}       // shows the multiplier of the current game; 0: none
    virtual void setWinAmt(Money) {}         // shows what all free games have won so far
    virtual Node& plate() { return *this; }  // nodes that are added to the plate appear and disappear with the display
    virtual void removeFreeGame() { dispose(); }
};
