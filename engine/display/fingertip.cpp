/*
 * Steadies a touch by its present distance alone, so a returning finger means `begin` again.
 */
#include "engine/display/fingertip.h"

#include "engine/display/Touch.h"

#include <cmath>

Point placeMeant(const Touch& touch) {
    return std::hypot(touch.at.x - touch.begin.x, touch.at.y - touch.begin.y) > tapSlip ? touch.at : touch.begin;
}
