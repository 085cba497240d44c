#include "media/sound/instruments/Instruments.h"
#include "media/sound/packs/Sheet.h"
#include "media/sound/recipes/Music.h"
#include "media/sound/recipes/Slots.h"
#include "media/sound/recipes/Table.h"

namespace sound {

const SlotSounds slot_quillomar{
    .world = "ocean",
    .line = "line",
    .lines = 20,
    .scatter = "scatter",
    .events =
        {
            {"click", always(click)},
            {"startSpin", reelStart},
            {"spinning", spinsWith(marimba)},
            {"StopSpin", reelStop},
            {"smallWin", winSmall},
            {"mediumWin", winMedium},
            {"bigWin", always(winBig)},
            {"scatterWin", calls(vibraphone, {5, 8, 10}, .15)},
            {"wildWin", winWild},
            {"scatterTrigger", freeGamesWon},
            {"freeSpin_bgMusic", always(oceanFreeGames)},
        },
};

}  // namespace sound
