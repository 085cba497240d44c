// What is heard at a board: its buttons, its calls, and tunes on the chords of its world.
#pragma once

#include "media/sound/kit/Song.h"
#include "media/sound/packs/Sheet.h"
#include "media/sound/recipes/World.h"

namespace sound {

// Without a voice: so many tones of the world's scale, and its drum on the last.
Clip phrase(const World&, const Instrument& player, const std::vector<int>& degrees, double gap, double lufs = -18);

// The same for what is won: a bass and drums below, bells and coins above.
Clip prize(const World&, const Instrument& player, const std::vector<int>& degrees, double gap, double lufs = -18);

Clip boardTune(const World&, int variant);   // to bet by; variants count from 0
Clip hurriedTune(const World&, int variant);  // for special rounds
void hurry(Song&, const Instrument& runs, int variant);  // its band, for a tune of one's own

Sheet boardSheet(const World&);  // buttons, the held box, the call to bet

}  // namespace sound
