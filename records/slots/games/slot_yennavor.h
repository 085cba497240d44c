#pragma once

#include "records/slots/RevealSpec.h"

namespace slots {

extern const RevealSpec slot_yennavor_bonusGame;

}  // namespace slots
