#pragma once

#include "records/slots/RevealSpec.h"

namespace slots {

extern const RevealSpec slot_elmaquin_bonus;

namespace elmaquin {
inline constexpr Name lampsWait = "slot_elmaquin_scatterLoop";  // once for each reel that two lamps keep turning
}

}  // namespace slots
