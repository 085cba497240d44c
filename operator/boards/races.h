// The draws of races. Each round has a new form for its racers, and its odds and outcomes are calculated from that.
#pragma once

#include "operator/boards/Outcome.h"
#include "records/boards/BoardSpec.h"

namespace standin::boardDraws {
// The racers' strengths; a racer's chance to finish next is its share of the strengths of all that still run.
using Form = std::vector<int>;

Form dealForm(const boards::RaceSpec&, Random&);

// A race's odds and outcomes. An outcome's `places` are the winner, the second and the golden racer, counted from 1, or
// 0 if there is no golden racer.
struct RaceCard {
    Odds odds;
    Outcomes outcomes;
};

// Odds are rounded down to whole numbers. Multiplied wins make up for this loss, so that all boxes return the same
// share.
RaceCard cardOf(const boards::RaceSpec&, const Form&);

// Returns null if the demanded outcome is impossible with these bets.
const Outcome* drawRace(const RaceCard&, const WantedOutcome&, const Bets&, Random&);
}  // namespace standin::boardDraws
