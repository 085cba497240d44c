// Tunes, and the sounds of the greatest wins. All are loops, except the two lobby tunes, `winBig`, `winHuge` and
// `fireworks`.
#pragma once

#include "media/sound/recipes/World.h"

namespace sound {

Clip lobbyOne();  // each of the two lobby tunes leads to the other in its last bar
Clip lobbyTwo();

Clip winBig(const World&);
Clip winHuge(const World&);
Clip fireworks();
Clip celebration();  // follows the fireworks while a prize is shown
Clip jackpot();

Clip freeGamesMusic(const World&);
Clip gameMusic(const World&);    // heard as long as the player plays
Clip guideMusic(const World&);   // quiet music to read by
Clip gambleMusic(const World&);  // tense music for a double-up

}  // namespace sound
