// Thirteen cards: each player lays them in rows of three, five and five, none of which may beat the one behind it.
#pragma once

#include "rules/cards/poker.h"

namespace rules::thirteen {

inline constexpr int rows = 3;

// One row of thirteen cards, which are laid from the front to the back.
std::span<const Card> rowOf(const Cards&, int row);
bool stands(const Cards&);
int strengthIn(const Cards&, int row);
int compared(const Cards& own, const Cards& other, int row);  // 1: `own` wins the row, 0: nobody, -1: `other` does
int score(const Cards& own, const Cards& other);  // what `own` wins, in stakes; winning all three rows doubles that

Cards arranged(const Cards& hand);  // the cards as a good player would lay them

}  // namespace rules::thirteen
