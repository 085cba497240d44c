#pragma once

#include "records/slots/RevealSpec.h"

namespace slots {

extern const RevealSpec slot_cassiven_bonusGame;

}  // namespace slots
