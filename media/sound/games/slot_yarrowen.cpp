#include "media/sound/packs/RevealSounds.h"
#include "records/slots/games/slot_yarrowen.h"

namespace sound::slot_yarrowen {

// Music for the sun after rain, in G.
static Clip afterTheRain() {
    Song song(grove, .5, 4, "G | Em7 | Cadd9 | D | G | Em7 | Cadd9 | G ||"
              "Em7 | Bm7 | Cadd9 | G | Am7 | Em7 | Cadd9 | D");
    song.extend(strings);
    song.notes(flute, {-18, .1, -8},
               "D5:1 E5 G5:2 | A5:.5 G5 E5:1 D5:2 | E5:1 G5 A5 B5 | A5:3 -:1 |"
               "B5:1 D6 B5 A5 | G5:.5 A5 G5:1 E5:2 | D5:1 E5 A5 E5 | G5:3 -:1");
    song.notes(clarinet, {-18, -.12, -8},
               "G5:.5 E5 D5 E5 G5:2 | F#5:1 D5 B4:2 | E5:1 G5 C6 G5 | D5:3 B4:1 |"
               "C6:1 A5 E5:2 | B5:.5 G5 E5 G5 B5:2 | E6:1 D6 C6 G5 | A5:1 F#5 D5:2",
               9);
    song.pattern(koto, {-23, -.35, -9}, "0.12.2.1", 2, "G3");
    song.pattern(kalimba, {-28, .4, -6}, "...3...2", 2, "G4");
    song.pattern(bass, {-23, 0, -22}, "r---f---", 2, "E2");
    song.pattern(woodBlock, {-33, .3, -10}, "x.....x.", 2, "G5");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_yarrowen", {
        .world = {"rain garden", 67, {0, 2, 4, 7, 9}, koto, kalimba, marimba, woodBlock, 79, .17, "x...x..x", grove, "Em7 | Cadd9 | Gadd9 | D7sus",
                  {"B5:1 G5 E5:2 | D5:1 E5 G5:2 | A5:1 B5 D6 B5 | A5:2 D5",
                   "E5:.5 G5 B5 D6 B5:2 | G5:1 C6 B5 G5 | D5:1 G5:.5 A5 B5:2 | C6:1 A5 G5 D5"}},
        .own = withRevealSounds(slots::yarrowen::bonusGame, {
            {"bgm", gameMusic}, {"free_bgm", always(afterTheRain)}, {"line", lineTick}, {"win", winSmall}})});
}

}  // namespace sound::slot_yarrowen
