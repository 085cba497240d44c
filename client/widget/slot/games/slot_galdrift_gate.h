// Hides a change of scene behind the gate of a harbour: the gate closes over the game, its seal breaks, and it opens
// again.
#pragma once

#include "client/widget/slot/Gate.h"

struct GatePace {
    double closes, opens;  // seconds
};

// `changes` is called while the gate is shut. `top`: the y of the play area's upper edge in the node `over`.
void passGate(Node& over, double top, GatePace, Done changes, Done opened);
