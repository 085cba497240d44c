// What stands in the middle of a ring and moves by itself.
#pragma once

#include "client/widget/board/lights/LampRing.h"

namespace boards {

void putFurnace(Node& into);
void putPointer(Node& into, const PointerSpec&, LampRing&);

// The property grows to `high` in half a second and sinks to `low` in a whole one, without end.
void pulse(Node&, Property, double high, double low);
void pulseSize(Node&, double high, double low);

// Every fourth tick the node has another turn and strength.
void flicker(Node&);

}  // namespace boards
