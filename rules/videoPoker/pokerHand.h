// The hands that video poker pays for.
#pragma once

#include "rules/cards/poker.h"

namespace rules::videoPoker {

enum class PayingHand {  // in the order of `poker::Kind`, with the royal flush on top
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

struct Made {
    PayingHand hand = PayingHand::nothing;
    Places cards{};   // the cards that make the hand, without kickers
    int threeOf = 0;  // the rank of which a full house has three
};

Made pokerHand(std::span<const Card>);  // the best hand among up to seven cards

// Which of five cards to keep, by a rule of thumb.
Places suggestedHolds(std::span<const Card>);

}  // namespace rules::videoPoker
