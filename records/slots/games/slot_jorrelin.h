#pragma once

#include "records/slots/MysterySpec.h"

namespace slots::jorrelin {

extern const MysterySpec mystery;

inline constexpr ClipArt barrelStar{"newstar_", Media::Game, 5_fps, {960, 60}};  // twinkles along the top

}  // namespace slots::jorrelin
