/*
 * Registers a slot game with a world of its own that has two tunes, and gives most of its symbols
 * a short call on a fitting instrument or a ready recipe.
 */
#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_amberquist {

void add(Packs& packs) {
    // The calls may use instruments from outside the world, such as the flute, and list their
    // tones by number. The woodblock's six strokes are the group 0, 0, 2 played twice; the last
    // starts 5 x .09 = .45 after the first.
    addSlot(packs, "slot_amberquist", {
        .world = {"arena", 65, {0, 2, 4, 7, 9}, trumpets, harp, horns, frameDrum, 41, .13, "X..xX.xx", hall, "F | Bb | F | C",
                  {"C5:1.5 F5:.5 A5:2 | Bb5:1 A5 F5 D5 | C5:1.5 F5:.5 C6:2 | G5:1 E5 C5:2",
                   "A5:.5 C6 A5 F5 C5:2 | D5:.5 F5 Bb5 D6 Bb5:1 F5 | A5:1 F5:.5 G5 A5:1 C6 | G5:1.5 E5:.5 G5:2"}},
        .own = {{"win_king", calls(trumpets, {0, 3, 5}, .16)},
                {"win_queen", calls(harp, {5, 7, 8, 10}, .1)},
                {"win_hawk", calls(flute, {12, 10, 8}, .12)},
                {"win_chariot", calls(woodBlock, {0, 0, 2, 0, 0, 2}, .09)},
                {"win4", winWild}, {"win5", winBig},
                {"win_scatter", untilNextSpin(freeGamesWon)},
                {"scatter", calls(chime, {5, 8, 10, 13}, .08)},
                {"bonusOut", freeGamesAppear},
                {"bonusGameSpin", tenseReels},
                {"bonusSymbol", calls(trumpets, {3, 5, 8}, .14)},
                {"bop", coverOpens}}});
}

}  // namespace sound::slot_amberquist
