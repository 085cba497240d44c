// The rules of niu niu. An ace counts as 1, a picture card as 10. If three of five cards add up to a multiple of ten,
// the last digit of the other two's sum is the hand's value, the bull; a 0 counts as 10.
#pragma once

#include "rules/cards/Card.h"

#include <span>

namespace rules::bull {

using Five = std::span<const Card, 5>;
inline constexpr int noBull = 0, doubleBull = 10, mostOdds = 3;

int bullOf(Five);
Cards laidOut(Five);  // puts the two cards that make the bull at the end

// How many times a bet on `hand` is paid; below 0, the player pays the bank. The higher bull wins. If both are equal,
// the highest card decides: first by rank, up to the king, then by suit, in the order spades, hearts, clubs, diamonds.
// The odds depend on the winning hand.
int factorAgainst(Five bank, Five hand);

}  // namespace rules::bull
