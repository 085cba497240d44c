/*
 * Shares the bonus stage, from which the screen also takes assets.
 */
#pragma once

#include "records/slots/RevealSpec.h"

namespace slots::solvetta {

extern const RevealSpec bonusGame;

}  // namespace slots::solvetta
