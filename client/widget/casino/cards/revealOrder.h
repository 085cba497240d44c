// Which cards of a round are shown when, and which of them the player opens himself.
#pragma once

#include "client/widget/casino/cards/Hands.h"
#include "records/tables/TableSpec.h"

namespace tables {

struct Reveal {
    std::size_t side;
    bool third;     // is dealt first; else the cards that lie there
    bool squeezed;  // else they turn over by themselves
};

std::vector<Reveal> revealOrder(const CardSpec&, const Bets&, bool autoMode, const Hands&);

}  // namespace tables
