#include "media/sound/packs/FiftySounds.h"

namespace sound::slot_undravel {

// The music of the free games: an evening song in G.
static Clip freeGames() {
    Song song(hall, .54, 4, "G | Em7 | Am7 | Dsus | G | Cadd9 | Am7 Dsus | G ||"
              "Cadd9 | Bm7 | Am7 | G | Em7 | Bm7 | Am7 | Dsus");
    song.extend(horns);
    song.notes(strings, {-18, .1, -9}, "D5:1 E5:.5 G5 B5:1.5 A5:.5 | G5:.5 E5 D5 E5 B4:2 | A4:1 D5:.5 E5 A5:1 G5:.5 E5 | D5:4");
    song.notes(flute, {-18, -.15, -9}, "B5:1 D6:.5 B5 A5:1 G5 | E5:.5 G5 A5 G5 E5:2 | E5:1 A5:.5 G5 A5:1 D5 | G5:3 -:1", 5);
    song.notes(flute, {-18, -.12, -8},
               "E5:1 G5 D6:2 | D6:1 B5 F#5:2 | C6:1 A5:.5 G5 E5:2 | D5:1.5 B4:.5 G4:2 |"
               "B5:1.5 G5:.5 E5:1 D5 | F#5:1 A5 B5:2 | C6:.5 B5 A5 G5 E5:2 | A5:1 G5 D5:2",
               9);
    song.pattern(santur, {-23, -.4, -9}, "02132.1.", 2, "G3");
    song.pattern(koto, {-26, .25, -9}, "s...", 1, "D4");
    song.pattern(bass, {-23, 0, -22}, "w-ww", 1, "E2");
    song.pattern(woodBlock, {-34, .35, -10}, "x.....x.", 2, "D5");
    return music(song.loop());
}

void add(Packs& packs) {
    const World world{"teahouse", 67, {0, 2, 4, 7, 9}, flute, santur, koto, woodBlock, 74, .14, "X...x.x.", hall, "G | Em7 | Am7 | Dsus",
    {"D5:1 B5:2 A5:1 | G5:1 B4:2 D5:1 | E5:1 C6:2 A5:1 | G5:1 D5:3"}};
    addFiftyLines(packs, "slot_undravel", world, calls(choir, {5, 7, 8, 10}, .22), freeGames);
}

}  // namespace sound::slot_undravel
