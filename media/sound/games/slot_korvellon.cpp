#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_korvellon {

void add(Packs& packs) {
    addSlot(packs, "slot_korvellon", {
        .world = {"river", 67, {0, 2, 5, 7, 9}, flute, marimba, harp, woodBlock, 67, .12, "X.x.x.xx", hall, "G | C | G | D",
                  {"D5:.5 E5 G5:3 | E5:.5 G5 C6:1 G5:2 | B5:1 A5:.5 G5 D5:2 | F#5:.5 E5 D5:3"}},
        .own = {{"win_lady", calls(chime, {5, 6, 8, 6, 10}, .11)},
                {"win_elephant", calls(horns, {0, 3, 5}, .1)},
                {"win3", winMedium}, {"win4", winWild}, {"win5", winBig},
                {"win_scatter", freeGamesAppear},
                {"scatter", calls(chime, {5, 8, 10, 13}, .08)},
                {"freeGameSpinning", spinsWith(flute)},
                {"flowerOut", freeGamesAppear},
                {"bonusGameSpin", tenseReels},
                {"bonusSymbol", calls(chime, {5, 8, 10}, .14)},
                {"bop", coverOpens}}});
}

}  // namespace sound::slot_korvellon
