// Niu niu. An ace counts 1, a court 10. If three of five cards make a multiple of ten, the other two make the bull.
#pragma once

#include "rules/cards/Card.h"

#include <span>

namespace rules::bull {

using Five = std::span<const Card, 5>;
inline constexpr int noBull = 0, doubleBull = 10, mostOdds = 3;

int bullOf(Five);
Cards laidOut(Five);  // the two that make the bull stand last

// How often a bet on a hand is paid against the bank's; below 0 it pays. The higher bull wins, then the highest card,
// the king first, then spades, hearts, clubs. The winning hand sets the odds.
int factorAgainst(Five bank, Five hand);

}  // namespace rules::bull
