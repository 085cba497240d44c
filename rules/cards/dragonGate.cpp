/*
 * Judges a shot by ranks alone, and turns the result into a factor for the bet.
 */
#include "rules/cards/dragonGate.h"

#include <algorithm>
#include <cstdlib>

namespace rules::dragonGate {

int widthOf(Card one, Card other) { return std::max(0, std::abs(one.rank - other.rank) - 1); }

Shot shotAt(Card one, Card other, Card ball) {
    if (ball.rank == one.rank || ball.rank == other.rank) return Shot::post;
    // The ball lies between the posts if it is above just one of them, so their order doesn't
    // matter.
    return (ball.rank > one.rank) != (ball.rank > other.rank) ? Shot::goal : Shot::wide;
}

int factorOf(Shot shot) { return shot == Shot::goal ? 1 : shot == Shot::wide ? -1 : -2; }

}  // namespace rules::dragonGate
