#pragma once

#include "engine/display/Node.h"
#include "records/skins/promotions.h"

// Shows a promotion's pop-up above everything, until it closes itself or its owner closes. All promotions load
// into one asset manager, so only one can be open: if there is one already, it is returned and no other opens.
Node& openBonus(const BonusSkin&, Scope& owner);
