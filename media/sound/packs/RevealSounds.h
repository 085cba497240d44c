// The usual sounds of a bonus stage in which the player picks prizes.
#pragma once

#include "media/sound/packs/SlotSounds.h"
#include "records/slots/RevealSpec.h"

namespace sound {

// Adds the usual sounds of `stage` to the game's own ones. An own sound replaces the usual one of its name.
OwnSounds withRevealSounds(const slots::RevealSpec& stage, const OwnSounds& own);

}  // namespace sound
