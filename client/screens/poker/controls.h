// Where a hand of video poker stands, and what the player can do there.
#pragma once

#include "records/poker/PokerSpec.h"

namespace poker {

enum class Phase {
    deciding,  // before the first deal, and after each
    dealing,   // or drawing: until the last card is shown
    awarding,  // a bonus
    lost,      // the hand, or a double-up
    won,       // the same
    collecting,
    counting,
    opening,  // a double-up
    choosing,
    guessing
};

struct State {
    Phase phase = Phase::deciding;
    std::size_t step = 0;  // deals that are shown
    bool doubling = false;
    bool holdsSent = false;
    bool failed = false;            // the latest request
    std::optional<Do> unsure = {};  // it may have been carried out all the same

    bool idle() const { return phase == Phase::deciding && step == 0 && !unsure; }
};

struct Controls {
    std::vector<Do> shown, enabled;
    bool stake, holds, picks, back;
};

Controls controls(const PokerSpec&, const State&);

}  // namespace poker
