// Niu niu. An ace counts 1, a court 10. If three of five cards make a multiple of ten, the other two make the bull.
#pragma once

#include "rules/cards/Card.h"

#include <span>

namespace rules::bull {

using Five = std::span<const Card, 5>;
inline constexpr int noBull = 0, doubleBull = 10, mostOdds = 3;

int bullOf(Five);
Cards laidOut(Five);  // the two cards that make the bull stand last

// How many times a bet on `hand` is paid; below 0 the player pays the bank. The higher bull wins, then the highest
// card, the king first, then spades, hearts, clubs. The winning hand sets the odds.
int factorAgainst(Five bank, Five hand);

}  // namespace rules::bull
