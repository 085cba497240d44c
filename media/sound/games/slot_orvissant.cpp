#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_orvissant {

// The music of the free games: a lion dance, in D.
static Clip freeGames() {
    Song song(hall, .42, 4, "D | Bm | G | A | D | Bm | Em | D ||"
              "Em | Bm | G | D | Em | Bm | A | A");
    song.extend(choir);
    song.notes(clarinet, {-18, .1, -9},
               "A5:.5 B5 A5 F#5 A5:1 D5 | F#5:.5 A5 F#5 E5 D5:1 B4 | D5:.5 E5 D5 B4 D5:1 E5:.5 F#5 | E5:1 A5 E5:2");
    song.notes(koto, {-18, -.15, -9},
               "D5:.5 D5 F#5 A5 D6:1 A5 | B5:.5 A5 F#5 A5 B5:2 | B5:.5 A5 F#5 E5 B4:1 E5 | D5:.5 F#5 D5:2 -:1", 5);
    song.notes(santur, {-18, -.12, -8},
               "E5:.5 E5 G5 E5 B5:1 G5 | F#5:.5 F#5 D5 F#5 B4:2 | D5:.5 G5 B5 G5 D6:1 B5 | A5:1 F#5 D5:2 |"
               "G5:1 B5:.5 A5 G5:1 E5 | F#5:1 D5:.5 E5 F#5:2 | E5:.5 E5 A5 A5 C#6 C#6 E6:1 | E6:.5 C#6 A5 C#6 E5:1 A4",
               9);
    song.pattern(santur, {-25, -.4, -9}, "0.2.3.2.", 2, "D4");
    song.pattern(bass, {-22, 0, -22}, "wwww", 1, "E2");
    song.pattern(bigDrum, {-25, 0, -12}, "X.xxX.x.", 2, "A2");
    song.pattern(woodBlock, {-32, .35, -10}, ".x.x.xxx", 2, "A5");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_orvissant", {
        .world = {"noodle street", 62, {0, 2, 4, 7, 9}, clarinet, koto, santur, bigDrum, 45, .11, "X.xxX.x.", hall, "D | Bm7 | Gadd9 | Asus"},
        .own = {{"freeSpin_bgMusic", always(freeGames)}}});
}

}  // namespace sound::slot_orvissant
