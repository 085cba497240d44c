/*
 * Makes the game with the shells known outside `slot_dormelin.cpp`, which defines it.
 */
#pragma once

#include "records/slots/RevealSpec.h"

namespace slots::dormelin {

extern const RevealSpec bonusGame;

}  // namespace slots::dormelin
