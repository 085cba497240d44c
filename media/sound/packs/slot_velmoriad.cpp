#include "media/sound/instruments/Instruments.h"
#include "media/sound/packs/Sheet.h"
#include "media/sound/recipes/Music.h"
#include "media/sound/recipes/Slots.h"
#include "media/sound/recipes/Table.h"

namespace sound {

const SlotSounds slot_velmoriad{
    .world = "forest",
    .line = "lineSound_",
    .lines = 15,
    .scatter = "scatter",
    .events =
        {
            {"click", always(click)},
            {"StartSpin", wholeSpin},
            {"StopSpin", reelStop},
            {"winLine", winSmall},
            {"redFlower", calls(harp, {5, 8, 10, 13}, .14)},
            {"blueFlower", calls(celesta, {7, 10, 12}, .16)},
            {"butterfly", calls(glassBell, {10, 12, 10, 12, 13, 15}, .08)},
            {"fox", calls(clarinet, {5, 7, 8, 7, 10}, .1)},
            {"owl", calls(flute, {8, 5, 5}, .3)},
            {"scatterWin", winMedium},
            {"wildWin", winWild},
            {"scatterTrigger", freeGamesWon},
            {"bonusTxtAppear", freeGamesAppear},
            {"freegame_bgMusic", always(forestFreeGames)},
            {"freegame_resultBoxAppear", totalAppears},
            {"moneyloop", countLoop},
            {"guidebgMusic", guideMusic},
        },
};

}  // namespace sound
