// Things that are shaken and thrown: dice in their cup, coins on a plate.
#pragma once

#include "media/sound/kit/Note.h"

namespace sound {

Instrument sized(Clip (*thing)(const Note&), double size);  // things take a touch, whose size bends them
Clip shaken(const Instrument& piece, const Instrument& vessel, unsigned variant);

}  // namespace sound
