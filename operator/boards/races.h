// The draws of races. A round begins with the racers' form, from which its odds and its outcomes follow.
#pragma once

#include "operator/boards/Outcome.h"
#include "records/boards/BoardSpec.h"

namespace standin::board {
using Form = std::vector<int>;  // strengths; a racer's share of those still running is his chance to come in next

Form dealForm(const boards::RaceSpec&, Random&);

// A race's odds and outcomes. The places of an outcome are the first, the second and the golden racer, counted from 1;
// 0: no golden one.
struct RaceCard {
    Odds odds;
    Outcomes outcomes;
};

// Odds are rounded down to whole numbers. Multiplied wins give back what a box loses by that, so that all boxes return
// the same.
RaceCard cardOf(const boards::RaceSpec&, const Form&);

const Outcome* drawRace(const RaceCard&, const Wish&, const Bets&, Random&);  // null: the bets don't allow the wish
}  // namespace standin::board
