// In-between: two open cards are a gate, and a third one is shot at it. The ace is low.
#pragma once

#include "rules/cards/Card.h"

namespace rules::dragonGate {

enum class Shot { goal, wide, post };

int widthOf(Card one, Card other);  // ranks between them; equal or neighbouring posts leave none to shoot at
Shot shotAt(Card one, Card other, Card ball);
int factorOf(Shot);  // of his bet that the shooter wins, or loses below 0

}  // namespace rules::dragonGate
