// The rules of thirteen cards: each player arranges thirteen cards in rows of three, five and five cards. No row may
// beat the one behind it.
#pragma once

#include "rules/cards/poker.h"

namespace rules::thirteen {

inline constexpr int rows = 3;

// One row of thirteen cards. `Cards` contains the rows from the front to the back.
std::span<const Card> rowOf(const Cards&, int row);
bool inOrder(const Cards&);
int strengthIn(const Cards&, int row);
int compared(const Cards& own, const Cards& other, int row);  // 1: `own` wins the row; 0: nobody wins; -1: `other` wins
int score(const Cards& own, const Cards& other);  // what `own` wins, in stakes; winning all three rows doubles the win

Cards arranged(const Cards& hand);  // the cards as a good player would arrange them

}  // namespace rules::thirteen
