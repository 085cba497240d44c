// Tunes and the great moments. All but the wins and `fireworks` are loops.
#pragma once

#include "media/sound/recipes/World.h"

namespace sound {

Clip lobbyOne();  // the two lobby tunes call for each other in their last bar
Clip lobbyTwo();

Clip winBig(const World&);
Clip winHuge(const World&);
Clip fireworks();
Clip celebration();  // follows the fireworks while a prize is shown
Clip jackpot();

Clip freeGamesMusic(const World&);
Clip gameMusic(const World&);   // to play by, for as long as one likes
Clip guideMusic(const World&);   // quiet, to read by
Clip gambleMusic(const World&);  // a held breath

}  // namespace sound
