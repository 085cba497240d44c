#pragma once

#include "records/slots/MysterySpec.h"

namespace slots {

extern const MysterySpec slot_jorrelin_bonusGame;

inline constexpr ClipArt barrelStar{"newstar_", Media::Game, 5_fps, {960, 60}};  // twinkles along the top

}  // namespace slots
