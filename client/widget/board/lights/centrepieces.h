// Functions that add the moving pictures in the middle of a ring of lamps.
#pragma once

#include "client/widget/board/lights/LampRing.h"

namespace boards {

void putFurnace(Node& into);
void putPointer(Node& into, const PointerSpec&, LampRing&);

// Lets the property grow to `high` in half a second and fall to `low` in one second, again and again.
void pulse(Node&, Property, double high, double low);
void pulseSize(Node&, double high, double low);

// Lets a fire flicker: every four ticks, it gets another angle and another brightness.
void flicker(Node&);

}  // namespace boards
