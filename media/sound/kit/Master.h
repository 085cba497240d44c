// The last steps for every sound: some warmth, the right loudness, and no peak above a ceiling.
#pragma once

#include "media/sound/kit/Clip.h"

namespace sound {

double loudness(const Clip& clip);  // LUFS of a whole piece, as in ITU-R BS.1770

// Finishes an effect. Its loudness is that of its loudest 0.4 s, and it ends after `seconds`.
Clip effect(Clip clip, double lufs, double seconds);
Clip loop(Clip clip, double lufs);
Clip music(Clip clip, double lufs = -16);

Clip balanced(Clip clip);  // gives any instruments the bass and treble that a win needs
// Finishes the sound of a win. The sound is loudest at its beginning, since it may be cut short.
Clip win(Clip clip, double lufs, double seconds);

}  // namespace sound
