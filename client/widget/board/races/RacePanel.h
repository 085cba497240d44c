// The result of a race on the track, as the server sent it. The panel's origin is its middle.
#pragma once

#include "client/widget/board/Result.h"
#include "engine/display/Node.h"

namespace boards {

class RacePanel : public Node {
public:
    RacePanel(const RaceSpec&, const Result&);
};

// The race's kind; "normal" if the kind is unknown, or if the result lacks what the kind's show needs.
std::string kindToShow(const Result&);

bool hasBetOn(const Bets&, int racer);  // whether there is a bet on that racer, alone or in a pair

}  // namespace boards
