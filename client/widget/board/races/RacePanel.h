// The result of a race on the track, as the server gave it, around the panel's own middle.
#pragma once

#include "client/widget/board/Result.h"
#include "engine/display/Node.h"

namespace boards {

class RacePanel : public Node {
public:
    RacePanel(const RaceSpec&, const Result&);
};

// "normal" for a kind that is unknown, or lacks what its show needs.
std::string kindToShow(const Result&);

bool hasBetOn(const Bets&, int racer);  // whether there is a bet on that racer, alone or in a pair

}  // namespace boards
