#include "records/slots/games/slot_ulvarine.h"

#include "tour/slots/GameChecks.h"
#include "tour/World.h"

namespace slot_ulvarine_tour {

Money firstOf(const Json& outcome, const char* list) {
    return numberOf(field(outcome, "bonusdata", "display_pick", list).at(0));
}

// The first pick, a ball, wins free games. The second, a place in the goal, wins their multiplier. Later picks win
// nothing, and only continue.
std::string wonBy(const Json& outcome, std::size_t pick) {
    constexpr const char* lists[] = {"freespin", "multiplier"};
    return pick < std::size(lists) ? "won_" + std::to_string(firstOf(outcome, lists[pick])) : "";
}

bool boxShows(const Slot&, const Node& stage, const Json& outcome) {
    using namespace slots::ulvarine;
    return textAt(stage, wonGames.at) == std::to_string(firstOf(outcome, "freespin")) &&
           textAt(stage, wonMultiplier.at) == std::to_string(firstOf(outcome, "multiplier"));
}

extern const GameChecks checks{.picks = boxShows, .prizeOf = wonBy};

}  // namespace slot_ulvarine_tour
