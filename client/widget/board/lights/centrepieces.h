// The moving pictures in the middle of a ring.
#pragma once

#include "client/widget/board/lights/LampRing.h"

namespace boards {

void putFurnace(Node& into);
void putPointer(Node& into, const PointerSpec&, LampRing&);

// The property grows to `high` in half a second and sinks to `low` in a whole one, without end.
void pulse(Node&, Property, double high, double low);
void pulseSize(Node&, double high, double low);

// Changes the node's angle and strength every fourth tick.
void flicker(Node&);

}  // namespace boards
