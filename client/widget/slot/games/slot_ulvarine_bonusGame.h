// A bonus game with two parts. First the player picks one of six balls, which shows the number of free games. Then the
// player shoots at one of six targets, which shows their multiplier.
#pragma once

#include "client/widget/slot/RevealStage.h"

struct PenaltyPicks {
    Picks games, multipliers;  // neither is empty
};

void slot_ulvarine_bonusGame(const Playfield&, const PenaltyPicks&, Done);
