#include "engine/display/fingertip.h"

#include "engine/display/Stage.h"

#include <cmath>
#include <typeinfo>

static double wayOf(const Touch& touch) { return std::hypot(touch.at.x - touch.begin.x, touch.at.y - touch.begin.y); }

bool hasMovedOn(const Touch& touch, const Node& from) {
    if (wayOf(touch) < fingertip) return false;
    const Node* there = from.stage()->controlAt(touch.at);
    return there && there != &from && typeid(*there) == typeid(from);
}

Point placeMeant(const Touch& touch) { return wayOf(touch) > tapSlip ? touch.at : touch.begin; }
