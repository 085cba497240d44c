#pragma once

#include "records/slots/RevealSpec.h"

namespace slots {

extern const RevealSpec slot_gorsaline_bonusGame;

}  // namespace slots
