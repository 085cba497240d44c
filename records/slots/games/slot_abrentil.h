#pragma once

#include "records/slots/ReelPickSpec.h"

namespace slots {

extern const ReelPickSpec slot_abrentil_picks;
inline const std::vector<int> abrentilPlunder = {2, 3, 5, 5, 10, 20};  // times the whole bet, after some free games

}  // namespace slots
