// The hands that video poker pays for.
#pragma once

#include "rules/cards/poker.h"

namespace rules::videoPoker {

enum class PayingHand {  // in the order of `poker::Kind`, and then the royal flush
    nothing,
    jacksOrBetter,
    twoPairs,
    threeOfAKind,
    straight,
    flush,
    fullHouse,
    fourOfAKind,
    straightFlush,
    royalFlush
};

using poker::Places;

struct MadeHand {
    PayingHand hand = PayingHand::nothing;
    Places cards{};   // the cards that make the hand, without kickers
    int threeOf = 0;  // for a full house: the rank of its three equal cards
};

MadeHand pokerHand(std::span<const Card>);  // the best hand among up to seven cards

// Suggests which of five cards to keep, by simple rules.
Places suggestedHolds(std::span<const Card>);

}  // namespace rules::videoPoker
