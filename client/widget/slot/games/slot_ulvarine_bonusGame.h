// Two stages in a row: one of six balls tells the free games, a shot at one of six targets their multiplier.
#pragma once

#include "client/widget/slot/RevealStage.h"

struct PenaltyPicks {
    Picks games, multipliers;  // neither is empty
};

void slot_ulvarine_bonusGame(const Playfield&, const PenaltyPicks&, Done);
