#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_jorrelin {

void add(Packs& packs) {
    addSlot(packs, "slot_jorrelin", {
        .world = {"buccaneers", 62, {0, 3, 5, 7, 10}, horns, guitar, bass, frameDrum, 40, .13, "X.xx.x", hall, "Dm | C | Dm | Am",
                  {"A5:.5 A5 F5:1 D5 F5 | G5:.5 G5 E5:1 C5:2 | A5:.5 A5 D6:1 A5 F5 | E5:.5 C5 A4:3"}},
        .own = {{"captain", calls(trumpets, {3, 5, 3, 5, 7}, .12)},
                {"bird", calls(flute, {10, 8, 10, 8}, .08)},
                {"ship", calls(chime, {5, 5}, .3)},
                {"canon", calls(frameDrum, {-5, -5}, .25)},
                {"win3", winMedium}, {"win4", winWild}, {"win5", winBig},
                {"scatterBonus", freeGamesAppear},
                {"boardFallDown", calls(woodBlock, {-3, -5, -5}, .14)},
                {"ballShot", calls(frameDrum, {-10, -12}, .5)},
                {"iconLoop", reelsHeld},
                {"mysScatterLoopComplete", freeGamesAppear},
                {"bop", coverOpens}}});
}

}  // namespace sound::slot_jorrelin
