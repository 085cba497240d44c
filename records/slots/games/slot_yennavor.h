/*
 * Gives code outside the slot's own source access to the burrow stage.
 */
#pragma once

#include "records/slots/RevealSpec.h"

namespace slots::yennavor {

extern const RevealSpec bonusGame;

}  // namespace slots::yennavor
