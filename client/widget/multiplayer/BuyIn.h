// Asks how much the player brings to the table.
#pragma once

#include "client/widget/multiplayer/kit.h"

namespace multiplayer {

class BuyIn : public Node {
public:
    BuyIn(Extent extent, const Json& table, std::string_view title = "buyin");

    const Json offer;  // its id
    Signal<Money> bought;
    Signal<> declined;

private:
    void choose(Money);

    const Money least, most;
    Money amount = 0;
    Node &panel, &shown;
};

}  // namespace multiplayer
