// Things that are shaken and thrown: dice in their cup, coins on a plate.
#pragma once

#include "media/sound/kit/Note.h"

namespace sound {

// Makes an instrument of a thing that is larger or smaller than usual.
Instrument sized(Clip (*thing)(const Note&), double size);
Clip shaken(const Instrument& piece, const Instrument& vessel, unsigned variant);

}  // namespace sound
