// A double-up in the place of the cards. The bar's buttons drive it.
#pragma once

#include "client/Json.h"
#include "client/widget/poker/CardRow.h"
#include "records/poker/PokerSpec.h"

namespace poker {

class Panel : public Node {
public:
    virtual Json response(Do pressed) = 0;  // as the server is told; null: the player hasn't chosen
    virtual void takePicks(bool) {}
    virtual void setWinResult(const Cards&, bool won, Done verdict) = 0;
    virtual void setBonusTxt(Money) {}
};

}  // namespace poker
