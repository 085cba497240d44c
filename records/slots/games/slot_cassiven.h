/*
 * Makes the table with the balls known outside `slot_cassiven.cpp`, which defines it.
 */
#pragma once

#include "records/slots/RevealSpec.h"

namespace slots::cassiven {

extern const RevealSpec bonusGame;

}  // namespace slots::cassiven
