// The hands that video poker pays for.
#pragma once

#include "rules/cards/poker.h"

namespace rules::videoPoker {

enum class Hand {  // as `poker::Kind`, but for the ends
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
    Hand hand = Hand::nothing;
    Places cards{};   // that make it, without kickers
    int threeOf = 0;  // of a full house: that rank
};

Made pokerHand(std::span<const Card>);  // the best among up to seven cards

// What to keep of five cards, by a rule of thumb.
Places suggestedHolds(std::span<const Card>);

}  // namespace rules::videoPoker
