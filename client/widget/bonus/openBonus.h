#pragma once

#include "engine/display/Node.h"
#include "records/skins/promotions.h"

// Opens a promotion in a pop-up above everything else. The pop-up closes at the latest together with its owner. All
// promotions load into the same asset manager, so only one can be open. If one is open already, this function returns
// that one.
Node& openBonus(const BonusSkin&, Scope& owner);
