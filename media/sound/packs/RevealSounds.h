// The usual sounds of a stage in which the player picks.
#pragma once

#include "media/sound/packs/SlotSounds.h"
#include "records/slots/RevealSpec.h"

namespace sound {

// Joins the sounds of a game's stage and its own ones, which may replace them.
OwnSounds withStage(const slots::RevealSpec& stage, const OwnSounds& own);

}  // namespace sound
