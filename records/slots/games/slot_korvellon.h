/*
 * Lets other sources read the mystery record of the orchid game.
 */
#pragma once

#include "records/slots/MysterySpec.h"

namespace slots::korvellon {

extern const MysterySpec mystery;

}  // namespace slots::korvellon
