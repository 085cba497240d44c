#include "media/sound/instruments/Instruments.h"
#include "media/sound/instruments/Travellers.h"
#include "media/sound/packs/Sheet.h"
#include "media/sound/recipes/Music.h"
#include "media/sound/recipes/Slots.h"
#include "media/sound/recipes/Table.h"

namespace sound {

const SlotSounds slot_gelvanor{
    .world = "north",
    .line = "line",
    .lines = 30,
    .scatter = "",
    .events =
        {
            {"btn_click", always(click)},
            {"startspin", reelStart},
            {"reelspining", spinsWith(guitar)},
            {"win0", winSmall},
            {"win4", winMedium},
            {"win5", always(winBig)},
            {"ship", calls(horns, {0, 3, 5}, .28)},
            {"arrow", calls(santur, {15, 10, 5}, .07)},
            {"pot", calls(guitar, {3, 5, 8, 7}, .13)},
            {"shield", calls(chime, {3, 5}, .22)},
            {"sword", calls(glassBell, {12, 15, 13}, .1)},
            {"scatter", calls(flute, {5, 8, 10}, .18)},
            {"wild", winWild},
            {"scatterTrigger", freeGamesWon},
            {"freegameBg", always(northFreeGames)},
            {"moneyloop", countLoop},
            {"gambleBg", gambleMusic},
            {"gamblewin", doubleWon},
            {"gamblelose", doubleLost},
            {"gameguideBg", guideMusic},
        },
};

}  // namespace sound
