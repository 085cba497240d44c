// Which cards of a round are shown when, and which of them the player opens himself.
#pragma once

#include "client/widget/casino/cards/Hands.h"
#include "records/tables/TableSpec.h"

namespace tables {

struct Reveal {
    std::size_t side;
    bool third;     // the side's third card, which is dealt first; else those that lie there
    bool squeezed;  // the player opens them; else they turn over by themselves
};

std::vector<Reveal> revealOrder(const CardSpec&, const Bets&, bool autoMode, const Hands&);

}  // namespace tables
