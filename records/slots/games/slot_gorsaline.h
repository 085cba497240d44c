/*
 * Declares gorsaline's garage stage, so that other files can read it.
 */
#pragma once

#include "records/slots/RevealSpec.h"

namespace slots::gorsaline {

extern const RevealSpec bonusGame;

}  // namespace slots::gorsaline
