/*
 * Lets other sources use the bonusGame that slot_vessarop.cpp defines.
 */
#pragma once

#include "records/slots/RevealSpec.h"

namespace slots::vessarop {

extern const RevealSpec bonusGame;

}  // namespace slots::vessarop
