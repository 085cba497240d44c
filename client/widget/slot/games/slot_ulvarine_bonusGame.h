// Two stages in a row. One of six balls shows the number of free games, and a shot at one of six targets shows their
// multiplier.
#pragma once

#include "client/widget/slot/RevealStage.h"

struct PenaltyPicks {
    Picks games, multipliers;  // neither is empty
};

void slot_ulvarine_bonusGame(const Playfield&, const PenaltyPicks&, Done);
