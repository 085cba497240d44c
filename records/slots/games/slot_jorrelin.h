#pragma once

#include "records/slots/MysterySpec.h"

namespace slots::jorrelin {

extern const MysterySpec mystery;

// Stars that twinkle along the upper edge.
inline constexpr ClipArt barrelStar{"newstar_", Media::Game, 5_fps, {960, 60}};

}  // namespace slots::jorrelin
