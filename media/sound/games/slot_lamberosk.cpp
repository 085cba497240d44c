#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_lamberosk {

// The music of the free games: a heavy dance in C minor.
static Clip freeGames() {
    Song song(grove, .44, 4, "Cm | Cm | Eb | Bb | Cm | Ab | Bb | Cm ||"
              "Fm | Cm | Ab | Eb | Fm | Cm | Ab | Bb");
    song.extend(flute);
    song.notes(marimba, {-18, .1, -9},
               "C5:.5 C5 Eb5:1 G5:.5 Eb5 C5:1 | G5:.5 Bb5 G5:1 Eb5:2 | Eb5:.5 Eb5 G5:1 Bb5:.5 G5 Eb5:1 | F5:1 D5 Bb4:2 |"
               "C5:.5 Eb5 G5:1 C6:2 | C6:.5 Ab5 Eb5:1 Ab5:2 | Bb5:.5 F5 D5:1 F5 Bb4 | C5:3 -:1");
    song.notes(horns, {-18, -.12, -8},
               "F4:1.5 Ab4:.5 C5:2 | Eb5:1.5 D5:.5 C5:2 | C5:1 Ab4 Eb4 Ab4 | G4:3 -:1 |"
               "Ab4:1.5 C5:.5 F5:2 | G5:1 Eb5 C5 G4 | Ab4:.5 C5 Eb5 C5 Ab4:2 | Bb4:1 D5 F5:2",
               9);
    song.pattern(horns, {-25, -.25, -9}, "c-..", 1, "C3");
    song.pattern(bigDrum, {-24, 0, -14}, "X...X..x", 2, "G2");
    song.pattern(handDrum, {-29, .35, -10}, "..xx.xx.", 2, "G3");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_lamberosk", {
        .world = {"primeval", 60, {0, 3, 5, 7, 10}, marimba, horns, marimba, bigDrum, 43, .15, "X...X.xx", grove, "Cm | Eb | Ab | Bb"},
        .own = {{"lamberoskRoar", calls(horns, {3, 2, 0, -2}, .2)}, {"wildAppear", winWild}, {"scatterTriggerFX", calls(kalimba, {5, 8, 10, 13}, .1)},
                {"dinoEat", calls(woodBlock, {5, 0, 3, 0}, .14)}, {"eggBreak", coverOpens}, {"moneyloop", countLoop},
                {"mediumWin", winMedium}, {"freeGamebgMusic", always(freeGames)}}});
}

}  // namespace sound::slot_lamberosk
