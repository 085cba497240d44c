/*
 * Gives other sources one shared description of this game's bonus stage.
 */
#pragma once

#include "records/slots/RevealSpec.h"

namespace slots::quorravin {

extern const RevealSpec bonusGame;

}  // namespace slots::quorravin
