// The draws of races. A round begins with the racers' form, from which its odds and its outcomes follow.
#pragma once

#include "operator/boards/Outcome.h"
#include "records/boards/BoardSpec.h"

namespace standin::board {
using Form = std::vector<int>;  // a racer's chance to be the next one in is his share of those still running

Form dealForm(const boards::RaceSpec&, Random&);

// An outcome's places are first, second and the golden racer or 0, counted from 1.
struct RaceCard {
    Odds odds;
    Outcomes outcomes;
};

// Odds are whole numbers; what a box loses by that, multiplied wins give back, so that all boxes return the same.
RaceCard cardOf(const boards::RaceSpec&, const Form&);

const Outcome* drawRace(const RaceCard&, const Wish&, const Bets&, Random&);  // null: the bets don't allow the wish
}  // namespace standin::board
