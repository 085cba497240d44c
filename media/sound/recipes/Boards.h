// The sounds of running-light games and races: buttons, announcements, and tunes on the chords of the game's world.
#pragma once

#include "media/sound/kit/Song.h"
#include "media/sound/packs/SoundList.h"
#include "media/sound/recipes/World.h"

namespace sound {

// An announcement without a voice: some tones of the world's scale, with its drum on the last tone.
Clip phrase(const World&, const Instrument& player, const std::vector<int>& degrees, double gap, double lufs = -18);

// The announcement of a prize: some tones of the world's scale, with a bass and drums below, bells and coins above.
Clip prize(const World&, const Instrument& player, const std::vector<int>& degrees, double gap, double lufs = -18);

Clip boardTune(const World&, int variant);    // heard while bets are made; variants count from 0
Clip hurriedTune(const World&, int variant);  // heard in special rounds; variants count from 0
// Adds the band of `hurriedTune` to another tune.
void hurry(Song&, const Instrument& runs, int variant);

// The sounds of buttons, of chips that fall while a box is held, and of the call to bet.
SoundList boardSounds(const World&);

}  // namespace sound
