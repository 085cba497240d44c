// A double-up, which is shown in place of the cards. The player answers with the buttons of the bar.
#pragma once

#include "client/Json.h"
#include "client/widget/poker/CardRow.h"
#include "records/poker/PokerSpec.h"

namespace poker {

class Panel : public Node {
public:
    virtual Json response(Do pressed) = 0;  // what is sent to the server; null: the player hasn't chosen yet
    virtual void takePicks(bool) {}
    virtual void setWinResult(const Cards&, bool won, Done verdict) = 0;
    virtual void setBonusTxt(Money) {}
};

}  // namespace poker
