// Where a hand of video poker stands, and what the player can do there.
#pragma once

#include "records/poker/PokerSpec.h"

namespace poker {

enum class Phase {
    deciding,  // before the first deal, and after each deal
    dealing,   // cards are dealt or drawn, until the last is shown
    awarding,  // a bonus
    lost,      // the hand, or a double-up
    won,       // the hand, or a double-up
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
    bool failed = false;            // the latest request did
    std::optional<Do> unsure = {};  // this may have been carried out, though no answer told so

    bool idle() const { return phase == Phase::deciding && step == 0 && !unsure; }
};

struct Controls {
    std::vector<Do> shown, enabled;
    bool stake, holds, picks, back;
};

Controls controls(const PokerSpec&, const State&);

}  // namespace poker
