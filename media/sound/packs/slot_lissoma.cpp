#include "media/sound/instruments/Instruments.h"
#include "media/sound/packs/Sheet.h"
#include "media/sound/recipes/Music.h"
#include "media/sound/recipes/Slots.h"
#include "media/sound/recipes/Table.h"

namespace sound {

const SlotSounds slot_lissoma{
    .world = "ballroom",
    .line = "line",
    .lines = 30,
    .scatter = "",
    .events =
        {
            {"btn_click", always(click)},
            {"startspin", reelStart},
            {"spinning", spinsWith(pizzicato)},
            {"freegame_spinning", spinsWith(celesta)},
            {"winLine_sound", lineTick},
            {"win0", winSmall},
            {"win3", calls(harp, {5, 8, 10, 13}, .1)},
            {"win4", winMedium},
            {"win5", always(winBig)},
            {"scatterWin", calls(musicBox, {5, 8, 10}, .15)},
            {"wildWin", winWild},
            {"scatterTrigger", freeGamesWon},
            {"freeSpin_bgMusic", always(ballroomFreeGames)},
            {"moneyloop", countLoop},
            {"gambleSound", gambleMusic},
            {"gamblewin", doubleWon},
            {"gamblelose", doubleLost},
            {"guideMusic", guideMusic},
        },
};

}  // namespace sound
