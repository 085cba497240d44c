#pragma once

#include "engine/display/Node.h"
#include "records/skins/promotions.h"

// Shows a promotion's pop-up above everything, until it closes itself or its owner closes. All of them load into one
// asset manager: while one is open, nothing happens, and that one is returned.
Node& openBonus(const BonusSkin&, Scope& owner);
