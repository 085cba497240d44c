// The usual sounds of a stage in which the player picks.
#pragma once

#include "media/sound/packs/SlotSounds.h"
#include "records/slots/RevealSpec.h"

namespace sound {

// A game's own sounds, after those of its stage, which they may replace.
OwnSounds withStage(const slots::RevealSpec& stage, const OwnSounds& own);

}  // namespace sound
