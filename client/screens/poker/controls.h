// The state of a hand of video poker, and what the player can do in each state.
#pragma once

#include "records/poker/PokerSpec.h"

namespace poker {

enum class Phase {
    deciding,  // before the first deal, and after each deal
    dealing,   // until the last dealt or drawn card is shown
    awarding,  // a bonus is paid
    lost,      // the hand or a double-up is lost
    won,       // the hand or a double-up is won
    collecting,
    counting,
    opening,   // a double-up begins
    picking,   // the player hasn't picked a card yet
    choosing,  // until the player confirms his card, or says BIG or SMALL
    guessing
};

struct State {
    Phase phase = Phase::deciding;
    std::size_t step = 0;  // how many deals are shown
    bool doubling = false;
    bool holdsSent = false;
    bool failed = false;                   // the latest request has failed
    std::optional<ButtonAct> unsure = {};  // sent without a readable reply, so the server may have carried it out

    bool idle() const { return phase == Phase::deciding && step == 0 && !unsure; }
};

struct Controls {
    std::vector<ButtonAct> shown, enabled;
    bool stake, holds, picks, back;
};

Controls controls(const PokerSpec&, const State&);

}  // namespace poker
