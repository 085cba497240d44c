// In-between: two open cards are a gate, and a third one is shot at it. The ace is low.
#pragma once

#include "rules/cards/Card.h"

namespace rules::dragonGate {

enum class Shot { goal, wide, post };

// The number of ranks between the posts; 0 for equal or neighbouring ones, which leave nothing to shoot at.
int widthOf(Card one, Card other);
Shot shotAt(Card one, Card other, Card ball);
int factorOf(Shot);  // how many times his bet the shooter wins, or loses if below 0

}  // namespace rules::dragonGate
