// A panel on the track that shows the result of the race, as the server sent it. The panel's origin is its middle.
#pragma once

#include "client/widget/board/DrawResult.h"
#include "engine/display/Node.h"

namespace boards {

class RacePanel : public Node {
public:
    RacePanel(const RaceSpec&, const DrawResult&);
};

// Returns the kind of race to show: "normal" if the result's kind is unknown, or if the result lacks data that its kind
// needs.
std::string kindToShow(const DrawResult&);

bool hasBetOn(const Bets&, int racer);  // whether the player has bet on this racer, alone or in a pair

}  // namespace boards
