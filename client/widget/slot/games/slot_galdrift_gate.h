// The harbour's gate: it closes over the game, its seal breaks, and it opens on another scene.
#pragma once

#include "client/widget/slot/Gate.h"

struct GatePace {
    double closes, opens;  // seconds
};

// `changes` is called while the gate is shut. `top` is the upper edge of the play area within `over`.
void passGate(Node& over, double top, GatePace, Done changes, Done opened);
