// The order in which the cards of a round are shown, and which of them the player opens himself.
#pragma once

#include "client/widget/casino/cards/Hands.h"
#include "records/tables/TableSpec.h"

namespace tables {

struct Reveal {
    std::size_t side;
    bool third;     // true: the side's third card, which is dealt first; false: the cards that lie on the table
    bool squeezed;  // true: the player opens the cards; false: they turn over by themselves
};

std::vector<Reveal> revealOrder(const CardSpec&, const Bets&, bool autoMode, const Hands&);

}  // namespace tables
