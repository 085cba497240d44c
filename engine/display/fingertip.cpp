#include "engine/display/fingertip.h"

#include "engine/display/Stage.h"

#include <cmath>
#include <typeinfo>

bool hasMovedOn(const Touch& touch, const Node& from) {
    if (std::hypot(touch.at.x - touch.begin.x, touch.at.y - touch.begin.y) < fingertip) return false;
    const Node* there = from.stage()->controlAt(touch.at);
    return there && there != &from && typeid(*there) == typeid(from);
}
