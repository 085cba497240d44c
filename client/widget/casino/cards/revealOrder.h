// Decides in which order the cards of a round are revealed, and which of them the player opens.
#pragma once

#include "client/widget/casino/cards/Hands.h"
#include "records/tables/TableSpec.h"

namespace tables {

struct Reveal {
    std::size_t side;
    // True: the side's third card, which isn't dealt yet; false: the side's cards that are on the table already.
    bool third;
    bool squeezed;  // true: the player opens the cards; false: they turn over by themselves
};

std::vector<Reveal> revealOrder(const CardSpec&, const Bets&, bool autoMode, const Hands&);

}  // namespace tables
