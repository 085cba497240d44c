// The rules of in-between: two open cards are the posts of a gate, and a third card is the ball. It scores a goal if
// its rank lies between them. The ace is low.
#pragma once

#include "rules/cards/Card.h"

namespace rules::dragonGate {

enum class Shot { goal, wide, post };

// The number of ranks between the posts. 0 if they are equal or neighbours: then no goal is possible.
int widthOf(Card one, Card other);
Shot shotAt(Card one, Card other, Card ball);
int factorOf(Shot);  // the player wins this many times the bet; below 0: loses as many times the bet

}  // namespace rules::dragonGate
