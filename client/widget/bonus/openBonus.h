#pragma once

#include "engine/display/Node.h"
#include "records/skins/promotions.h"

// Opens a promotion's pop-up above everything. The pop-up closes by itself or together with its owner. All promotions
// load into one asset manager, so only one can be open: if there is one already, this function returns it and opens no
// other.
Node& openBonus(const BonusSkin&, Scope& owner);
