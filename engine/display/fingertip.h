// How exactly a finger touches, in units of the stage. A small phone has 13 of them in a millimetre, a large tablet 5.
#pragma once

#include "engine/geometry.h"

class Node;
struct Touch;

constexpr double tapSlip = 16;    // a finger is never quite still, so it may move this far in a tap
constexpr double fingertip = 48;  // a finger that is lifted farther from its control has taken its tap back

inline Rect widened(const Rect& area, double by) {
    return {area.x - by, area.y - by, area.width + 2 * by, area.height + 2 * by};
}

// Whether the finger has moved on to another button of the same kind, and not only slipped there. Beside a button there
// may also be a cloth, for example, which a sloppy tap isn't meant for.
bool hasMovedOn(const Touch&, const Node& from);

// The place that the finger means now: where it came down, until it has moved farther than in a tap.
Point placeMeant(const Touch&);
