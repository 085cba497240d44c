// The base class of the panels on which the player can double a win at video poker. A panel replaces the cards, and the
// player answers with the buttons of the bar.
#pragma once

#include "client/Json.h"
#include "client/widget/poker/CardRow.h"
#include "records/poker/PokerSpec.h"

namespace poker {

class DoublingPanel : public Node {
public:
    // Returns the player's answer for the server.
    virtual Json answer(ButtonAct pressed) = 0;
    virtual void takePicks(bool) {}
    virtual void setWinResult(const Cards&, bool won, Done verdict) = 0;
    virtual void setBonusTxt(Money) {}
};

}  // namespace poker
