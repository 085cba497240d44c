// How exactly a finger touches, in units of the stage. A small phone has 13 of them in a millimetre, a large tablet 5.
#pragma once

#include "engine/geometry.h"

struct Touch;

constexpr double tapSlip = 16;    // a finger is never quite still, so it may move this far in a tap
constexpr double fingertip = 48;  // how far apart two quick taps can be that are meant for the same control

inline Rect widened(const Rect& area, double by) {
    return {area.x - by, area.y - by, area.width + 2 * by, area.height + 2 * by};
}

// The place that the finger means now: where it came down, until it has moved farther than in a tap.
Point placeMeant(const Touch&);
