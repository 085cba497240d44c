// The draws of running lights: where the light stops, the results of the side bets, and the three small reels whose
// bosses may start a fight.
#pragma once

#include "operator/boards/Outcome.h"
#include "records/boards/BoardSpec.h"

namespace standin::boardDraws {
Odds dealOdds(const boards::LightSpec&, Random&);  // for one round, side bets included

// Chooses the weights by the odds, so that bets on all boxes return the same share.
Outcomes lampOutcomes(const boards::LightSpec&, const Odds&);
Outcomes sideOutcomes(const Odds&);

struct LightDraw {
    Outcome lamps, side;
    std::vector<int> fightSlot;
    Money jackpot = 0;

    Money winOn(const Bets& bets, const Odds& odds) const { return winOf(lamps, bets, odds) + winOf(side, bets, odds); }
};

// Returns nothing if the demanded outcome is impossible with these bets. Never sets `jackpot`: the caller may add a
// jackpot to a round of the kind "normal".
std::optional<LightDraw> drawLight(const boards::LightSpec&, const Odds&, const WantedOutcome&, const Bets&, Random&);

// ---- On the wire

CheckedBets readLightBets(const boards::BoardSpec&, const Json& betstakes, const Context&);
Json betstakesOf(const Bets&);
Json withTotal(const Bets&);             // betstakes with their sum as "bettotal"
Json joinedBets(const Json& betstakes);  // lamps and side bets in one map
Json splitBySide(const Bets&, const char* lamps, const char* sides);
Json oddsOnWire(const Odds&);  // the members "lightodds" and "otherodds"
Json resultOnWire(const boards::LightSpec&, const LightDraw&, const Bets&, const Odds&);
Json historyEntryOf(const LightDraw&);  // an entry of the member "lastresult"
Json initialOf(const boards::LightSpec&, const Odds&, const Json& history);
}  // namespace standin::boardDraws
