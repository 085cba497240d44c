// The phases of a round against the banker, and what the player can do in each of them.
#pragma once

#include "records/banker/BankerSpec.h"

namespace banker {

enum class Phase {
    rules,  // the rules cover the table that has just opened
    betting,
    waiting,   // for the reply to the deal or to a move, and for the cards that it brings
    deciding,  // a hand has its turn
    refused,   // the server has refused its move, so it still has its turn
    drawing,   // the result of the banker's draw is awaited
    unsure,    // no readable reply has come, so the request will be repeated
    settling,
    over,      // until the player presses REBET or NEW GAME
    sweeping,  // the cards are removed
};

struct Controls {
    bool back = false;                  // the way to the lobby
    bool called = false;                // the lobby may take the player to a treasure box
    bool bets = false;                  // the boxes take chips
    std::vector<ButtonAct> shown = {};  // empty: the earlier buttons stay
    bool live = false;                  // the buttons take touches
};

// `moves`: the possible moves of the hand that has its turn.
Controls controls(Phase, bool staked, const std::vector<ButtonAct>& moves);

}  // namespace banker
