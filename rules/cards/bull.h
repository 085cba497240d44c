// Niu niu. An ace counts 1, a court 10. If three of five cards make a multiple of ten, the other two make the bull.
#pragma once

#include "rules/cards/Card.h"

#include <span>

namespace rules::bull {

using Five = std::span<const Card, 5>;
inline constexpr int noBull = 0, doubleBull = 10, mostOdds = 3;

int bullOf(Five);
bool beats(Five, Five other);  // equal bulls go by the highest card, the king first, then by spades, hearts, clubs
int oddsOf(int bull);          // that a winning hand sets

}  // namespace rules::bull
