// Thirteen cards: each player lays them in rows of three, five and five, none of which may beat the one behind it.
#pragma once

#include "rules/cards/poker.h"

namespace rules::thirteen {

inline constexpr int rows = 3;

// Of thirteen cards, laid from the front to the back.
std::span<const Card> rowOf(const Cards&, int row);
bool stands(const Cards&);
int strengthIn(const Cards&, int row);
int compared(const Cards& own, const Cards& other, int row);  // 1, 0 or -1
int score(const Cards& own, const Cards& other);              // in stakes; to win all three rows doubles them

Cards arranged(const Cards& hand);  // as a good player would

}  // namespace rules::thirteen
