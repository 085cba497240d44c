#include "media/sound/instruments/Instruments.h"
#include "media/sound/instruments/Travellers.h"
#include "media/sound/packs/Sheet.h"
#include "media/sound/recipes/Music.h"
#include "media/sound/recipes/Slots.h"
#include "media/sound/recipes/Table.h"

namespace sound {

const SlotSounds slot_cadrivex{
    .world = "savannah",
    .line = "",
    .lines = 0,  // the default media have them, and the click
    .scatter = "scatter",
    .events =
        {
            {"StartSpin", wholeSpin},
            {"StopSpin", reelStop},
            {"lineWin", winSmall},
            {"animalWin", calls(kalimba, {5, 8, 7, 10, 8, 13}, .1)},
            {"scatterWin", winMedium},
            {"wildWin", winWild},
            {"scatterTrigger", freeGamesWon},
            {"bonusTxtAppear", freeGamesAppear},
            {"moneyloop", countLoop},
            {"guidebgMusic", guideMusic},
        },
};

}  // namespace sound
